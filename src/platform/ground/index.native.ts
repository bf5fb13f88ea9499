import '../stage';
import '../spaceBar';
import '../random';
import '../fonts';
