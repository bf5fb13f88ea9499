/*
 * Renders the back or close button of a screen and decides where a press leads. The look depends
 * on `mode` alone and the target on the other props, so either can change without the other.
 */
import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { type ColorValue, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { navigate, navigationRef, type PlainRoute } from '../../../navigation/navigationRef';
import { Colors, heightHeaderButton } from '../../../theme';

/**
 * Any `mode` other than "modal" gives the boxed arrow.
 */
export interface ButtonBackProps {
  /** Takes the place of everything else that a press does. */
  onBack?: () => void;
  /** The screen that a press opens. */
  screen?: PlainRoute;
  /** "modal" is a cross without a box. */
  mode?: 'card' | 'modal' | (string & {});
  backgroundColor?: ColorValue;
  stokeColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Leads one screen back. */
export function ButtonBack(props: ButtonBackProps) {
  const { onBack, screen, mode = 'card', backgroundColor = Colors.whiteLilac, stokeColor = Colors.manatee2 } = props;
  // Reading the context directly gives undefined outside a navigator, where `useNavigation` would
  // throw.
  const navigation = use(NavigationContext);
  const isModal = mode === 'modal';
  // The first match wins: `onBack`, then `screen`, then the surrounding navigator, then the root
  // one. The root is asked only when ready, so an early press does nothing.
  const goBack = () => {
    if (onBack) onBack();
    else if (screen) navigate(screen);
    else if (navigation) navigation.goBack();
    else if (navigationRef.isReady()) navigationRef.goBack();
  };
  // The cross is only 15 wide, and a `hitSlop` of 14 on each side brings its touch area to 43.
  return (
    <Pressable
      role="button"
      aria-label={t(isModal ? 'common.button.close' : 'common.button.back')}
      hitSlop={isModal ? 14 : 4}
      onPress={goBack}
      style={({ pressed }) => [
        isModal ? ButtonBackStyle.cross : [ButtonBackStyle.container, { backgroundColor }],
        props.containerStyle,
        pressed && ButtonBackStyle.pressed,
      ]}
    >
      {isModal ? (
        <Images.icClose width={15} height={15} fill={Colors.black} />
      ) : (
        <Images.icArrowLeft width={15} height={15} stroke={stokeColor} />
      )}
    </Pressable>
  );
}

export const widthButtonBack = heightHeaderButton;

/**
 * The background in `container` is a default for others who use these styles; the button itself
 * overrides it with its prop.
 */
export const ButtonBackStyle = StyleSheet.create({
  container: {
    width: widthButtonBack,
    height: widthButtonBack,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.whiteLilac,
  },
  cross: { minWidth: 15, minHeight: 15 },
  icon: { width: 15, height: 15 },
  pressed: { opacity: 0.6 },
});
