import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../assets/images';
import { crowd } from '../../assets/images/art/life';
import { bubble } from '../../assets/images/art/signs';
import { thing } from '../../assets/images/ink';
import { HorizontalHeader, MyLogo, Notification, Text, Wrapper } from '../../components';
import type { ScreenProps } from '../../components/screen';
import { NavigationEnumTypes as Route } from '../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../theme';

const places = [
  {
    label: 'communicate.live_chat',
    desc: 'communicate.live_chat_desc',
    route: Route.CHAT_SUPPORT,
    ground: ['#3C74F2', '#1A349F'],
    Picture: thing(bubble('@mint'), 84),
  },
  {
    label: 'communicate.community',
    desc: 'communicate.community_desc',
    route: Route.COMMUNITY,
    ground: ['#7A64F0', '#3A2A9E'],
    Picture: thing(crowd, 84),
  },
] as const;

/** Where people talk: to the support team, and to each other. */
export const Communicate = ({ navigation }: ScreenProps) => (
  <Wrapper theme="dark" bgImage={Images.bgHome}>
    <HorizontalHeader visibleButtonBack={false} left={<MyLogo size={30} />} right={<Notification />} />
    <Text role="heading" value="communicate.title" style={CommunicateStyle.title} />
    {places.map(({ label, desc, route, ground, Picture }) => (
      <Pressable
        key={route}
        role="button"
        onPress={() => navigation.navigate(route)}
        style={({ pressed }) => [CommunicateStyle.place, pressed && CommunicateStyle.pressed]}
      >
        <LinearGradient colors={ground} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={CommunicateStyle.card}>
          <View style={CommunicateStyle.texts}>
            <Text value={label} style={CommunicateStyle.label} />
            <Text value={desc} style={CommunicateStyle.desc} />
          </View>
          <Picture />
        </LinearGradient>
      </Pressable>
    ))}
  </Wrapper>
);

export const CommunicateStyle = StyleSheet.create({
  title: {
    marginTop: 10,
    marginBottom: 20,
    marginHorizontal: MainHorizontal,
    fontFamily: fontFamily.primary.bold,
    fontSize: 26,
    lineHeight: 32,
    color: Colors.white,
  },
  place: { marginHorizontal: MainHorizontal, marginBottom: 12 },
  pressed: { opacity: 0.8 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 18, borderRadius: 20 },
  texts: { flex: 1 },
  label: { fontFamily: fontFamily.primary.bold, fontSize: 19, lineHeight: 24, color: Colors.white },
  desc: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '#FFFFFFD9' },
});
