/*
 * Shows an originator's logo in a frame of fixed size, or the initials of its name on a coloured
 * box. A picture that can't be loaded reports it through onError, and the next render turns to the
 * initials.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../../../components';
import { Colors, fontFamily } from '../../../../../theme';
import { Utils } from '../../../../../utils';
import { Picture } from './Picture';

/**
 * Shared by the frame and the picture, so that both keep the same size.
 */
const width = 130;
const height = 50;

/** An originator's logo beside its name; its initials where there is none, or none that can be had. */
export function OriginatorLogo({ detail }: { detail: { name: string; attachments_logo: string } }) {
  const { name, attachments_logo: address } = detail;
  // Keeps the address that failed rather than a yes or no. When another address comes in, it
  // differs from this one and is tried afresh, with nothing to reset.
  const [broken, setBroken] = useState<string>();
  return (
    <View aria-hidden style={styles.frame}>
      {address && address !== broken ? (
        <Picture address={address} width={width} height={height} onError={() => setBroken(address)} />
      ) : (
        <View style={styles.box}>
          <Text originalValue={Utils.getAvatarName(name)} maxFontSizeMultiplier={1.2} style={styles.initials} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width, height, marginBottom: 14 },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: Colors.mariner },
  initials: { fontFamily: fontFamily.primary.bold, fontSize: 26, lineHeight: 32, color: Colors.white },
});
