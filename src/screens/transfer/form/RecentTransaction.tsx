import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useRecentRecipients } from '../../../api';
import { ScrollRow, Text } from '../../../components';
import { t } from '../../../i18n';
import { changeField } from '../../../store';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { nameOf, TRANSFER_FORM } from './values';

const count = 5;

/** The people whom money was sent last: a tap fills the recipient in. */
export function RecentTransaction() {
  const { data = [] } = useRecentRecipients(count);
  const [chosen, setChosen] = useState<number>();
  if (data.length === 0) return null;
  return (
    <View style={styles.container}>
      <Text role="heading" value="transfer.recent_transaction" style={styles.title} />
      <ScrollRow
        role="radiogroup"
        aria-label={t('transfer.recent_transaction')}
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {data.map(({ ID, ToUser }) => {
          const isChosen = ID === chosen;
          return (
            <Pressable
              key={ID}
              role="radio"
              aria-checked={isChosen}
              onPress={() => {
                setChosen(ID);
                changeField(TRANSFER_FORM, 'recipient', ToUser.Email);
              }}
              style={({ pressed }) => [styles.card, isChosen && styles.chosenCard, pressed && styles.pressed]}
            >
              <Text originalValue={nameOf(ToUser)} numberOfLines={1} style={[styles.name, isChosen && styles.chosen]} />
              <Text originalValue={ToUser.Email} numberOfLines={1} style={[styles.email, isChosen && styles.chosen]} />
            </Pressable>
          );
        })}
      </ScrollRow>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: 10 },
  title: {
    marginBottom: 12,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 12,
    textTransform: 'uppercase',
    color: Colors.doveGray2,
  },
  /** Cards come in from the edges of the screen. */
  row: { marginHorizontal: -MainHorizontal },
  cards: { columnGap: 10, paddingHorizontal: MainHorizontal },
  card: {
    width: 190,
    minHeight: 64,
    justifyContent: 'center',
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.gray90,
  },
  chosenCard: { borderColor: Colors.denimBlue, backgroundColor: Colors.denimBlue },
  pressed: { opacity: 0.7 },
  name: { fontFamily: fontFamily.primary.bold, fontSize: 13, lineHeight: 19, textTransform: 'uppercase' },
  email: { fontSize: 12, lineHeight: 18, color: Colors.doveGray2 },
  chosen: { color: Colors.white },
});
