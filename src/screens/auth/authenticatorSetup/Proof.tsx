import { useState } from 'react';
import { View } from 'react-native';
import { AuthServices } from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton, Image, Link, OutlinedTextField, Text } from '../../../components';
import { socialSignIn } from '../../../platform/socialSignIn';
import { Field, type FormName } from '../../../store';
import { SOCIAL_TYPE_APPLE, SOCIAL_TYPE_FACEBOOK, SOCIAL_TYPE_GOOGLE } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils, Validators } from '../../../utils';
import { AuthenticatorStyle as styles } from './AuthenticatorStyle';
import type { SwitchValues } from './authenticator';

/** An account elsewhere that its owner has just opened again. */
export interface SocialProof {
  token: string;
  photo?: string | null;
  name?: string | null;
  email?: string | null;
}

const same = (color: string) => [color, color] as const;

/** By the kind of the sign-in, as the store keeps it. */
const providers = {
  [SOCIAL_TYPE_GOOGLE]: {
    title: 'security.google_auth_login_gg',
    icon: <Images.icGoogle />,
    colors: same(Colors.persianRed),
    titleStyle: undefined,
    ask: () => AuthServices.authGoogle({}, ({ accessToken = '', user }) => ({ token: accessToken, ...user })),
  },
  [SOCIAL_TYPE_FACEBOOK]: {
    title: 'security.google_auth_login_fb',
    icon: <Images.icFacebook fill={Colors.white} />,
    colors: same(Colors.indigo),
    titleStyle: undefined,
    ask: () =>
      AuthServices.authFacebook({}, ({ accessToken, userID }) => ({
        token: accessToken,
        photo: Utils.getFBAvatar(userID),
      })),
  },
  [SOCIAL_TYPE_APPLE]: {
    title: 'security.google_auth_login_apple',
    icon: <Images.icApple fill={Colors.primary} />,
    colors: same(Colors.concrete),
    titleStyle: { color: Colors.primary },
    ask: () => AuthServices.authApple({}, ({ authorizationCode }) => ({ token: authorizationCode })),
  },
};

interface ProofProps {
  form: FormName<SwitchValues>;
  loginType?: string;
  proof?: SocialProof;
  onProof: (proof: SocialProof | undefined) => void;
}

/** Shows anew who somebody is: with the password, or with the account elsewhere that they signed in with. */
export function Proof({ form, loginType, proof, onProof }: ProofProps) {
  const [asking, setAsking] = useState(false);
  const provider = providers[Number(loginType || Number.NaN) as keyof typeof providers];
  if (!provider) {
    return (
      <Field
        form={form}
        name="password"
        component={OutlinedTextField}
        label="security.google_auth_password"
        validate={Validators.required}
        secureTextEntry
        autoCapitalize="none"
        autoComplete="current-password"
      />
    );
  }

  const signIn = async () => {
    setAsking(true);
    // Whoever gives up, or can't be asked, has proved nothing: the button stays.
    const found = await provider.ask().catch(() => undefined);
    if (found) onProof(found);
    setAsking(false);
  };
  const signOut = () => {
    onProof(undefined);
    socialSignIn.signOut().catch(() => undefined);
  };

  if (!proof) {
    return (
      <FilledButton
        title={provider.title}
        titleStyle={provider.titleStyle}
        icon={provider.icon}
        colors={provider.colors}
        corner={25}
        loading={asking}
        onPress={() => void signIn()}
        style={styles.social}
      />
    );
  }
  return (
    <View style={styles.person}>
      {proof.photo ? (
        <Image source={proof.photo} accessible={false} style={styles.photo} />
      ) : (
        <View style={[styles.photo, styles.sign, { backgroundColor: provider.colors[0] }]}>{provider.icon}</View>
      )}
      <View style={styles.names}>
        {Boolean(proof.name) && <Text originalValue={proof.name} numberOfLines={1} style={styles.name} />}
        {Boolean(proof.email) && <Text originalValue={proof.email} numberOfLines={1} style={styles.email} />}
      </View>
      <Link text="account.sign_out" onPress={signOut} containerStyle={styles.signOut} />
    </View>
  );
}
