import { LoadingAnimationDark } from '../../../assets/animations/LoadingAnimationDark';
import { LoadingAnimationLight } from '../../../assets/animations/LoadingAnimationLight';
import { ScenePlayer } from '../../../platform/scenePlayer';

export function LoadingScene({ theme }: { theme: 'light' | 'dark' }) {
  return (
    <ScenePlayer
      source={theme === 'dark' ? LoadingAnimationDark : LoadingAnimationLight}
      style={{ width: 80, height: 80 }}
    />
  );
}
