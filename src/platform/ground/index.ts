/**
 * What every screen in a browser stands on. It has a script of its own, which runs while the rest of the first load is
 * still on its way: see config/lateScripts.js. What takes long to run is worth its place here; what is merely long, such as
 * react-dom, would keep it from coming first. The stage comes before any style is made.
 */
import '../stage';
import './idle';
import '../spaceBar';
import '../random';
import '../fonts';
import '../../theme/GlobalStyle';
import 'react-native-web/dist/exports/View';
import 'react-native-web/dist/exports/Text';
import 'react-native-web/dist/exports/Pressable';
import 'react-native-web/dist/exports/TextInput';
import 'react-native-web/dist/exports/Animated';
import 'react-native-web/dist/exports/ScrollView';
import 'react-native-web/dist/exports/ActivityIndicator';
import 'react-native-web/dist/exports/Image';
