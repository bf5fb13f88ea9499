/*
 * Draws a notice for one wallet when its import status is one of two, and nothing otherwise.
 * useImportNotice is the way in: it remembers whether the notice was closed and gives the card the
 * callback that closes it. The card asks for the status itself, then offers either to send the
 * import order through useSaving or to go to the membership screen.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { budgetOrders, useExtendImport } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator, Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { EXTEND_IMPORT_STATUS } from '../records';
import { useSaving } from './useSaving';

const { CAN_EXTEND, NEED_MEMBERSHIP } = EXTEND_IMPORT_STATUS;

/** Tells that a bank's older transactions can be had, or what is missing for that. */
function ExtendImportStatus({ walletId, onSkip }: { walletId: number | string; onSkip: () => void }) {
  const { data: status, failed } = useExtendImport(walletId);
  const { busy, save } = useSaving();
  // A status that hasn't come yet equals neither value, so waiting, failure and every other status
  // draw nothing. Past this line, not being able to extend can only mean that a membership is
  // needed.
  if (failed || (status !== CAN_EXTEND && status !== NEED_MEMBERSHIP)) return null;
  const canExtend = status === CAN_EXTEND;
  // The promise is dropped on purpose: useSaving itself tells how the order went, and its `busy`
  // turns the button into a spinner meanwhile.
  const extend = () => void save(budgetOrders.extendImport(walletId), { message: 'budget.extend_import_success' });

  return (
    <View style={styles.card}>
      <Images.icAlert width={40} height={40} fill={Colors.buttercup} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text
            role="heading"
            value={canExtend ? 'budget.can_extend_label' : 'budget.need_membership_label'}
            style={styles.title}
          />
          <Pressable
            role="button"
            aria-label={t('common.button.close')}
            onPress={onSkip}
            style={({ pressed }) => [styles.close, pressed && BudgetingStyle.pressed]}
          >
            <Images.icClose width={12} height={12} fill={Colors.fuscousGray} />
          </Pressable>
        </View>
        <Text value={canExtend ? 'budget.can_extend_desc' : 'budget.need_membership_desc'} style={styles.desc} />
        <Pressable
          role="button"
          disabled={busy}
          aria-busy={busy}
          onPress={canExtend ? extend : () => navigate(Route.MEMBERSHIP)}
          style={({ pressed }) => [styles.action, pressed && BudgetingStyle.pressed]}
        >
          {busy ? (
            <ActivityIndicator color={Colors.mariner} />
          ) : (
            <Text value={canExtend ? 'budget.import' : 'budget.check_membership'} style={styles.link} />
          )}
        </Pressable>
      </View>
    </View>
  );
}

/** The notice for a wallet, until it is closed. The sum of all wallets has none. */
export function useImportNotice(walletId: number | string | undefined) {
  // One flag for whichever wallet is shown, not one for each. Closed for wallet 5, the notice
  // stays closed on a direct change to wallet 7, and can come back once the sum of all wallets has
  // been shown in between.
  const [isHidden, setHidden] = useState(false);
  // Sets state while rendering, which React answers by rendering again at once. The check of
  // `isHidden` is what ends this: without it, an undefined wallet would set state on every pass.
  if (isHidden && walletId === undefined) setHidden(false);
  if (isHidden || walletId === undefined) return undefined;
  // The status is asked for inside this component, so a closed notice or a missing wallet mounts
  // nothing and asks for nothing.
  return <ExtendImportStatus walletId={walletId} onSkip={() => setHidden(true)} />;
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    columnGap: 12,
    paddingTop: 8,
    paddingLeft: 15,
    marginBottom: 18,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.gallery,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 16px #13182B1A',
  },
  texts: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontFamily: fontFamily.primary.bold, fontSize: 15, color: Colors.black },
  close: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  desc: { fontSize: 14, lineHeight: 20, color: '#58667E', marginRight: 15, marginBottom: 10 },
  action: {
    minHeight: 44,
    justifyContent: 'center',
    alignItems: 'flex-start',
    borderTopWidth: 1,
    borderColor: Colors.gallery,
  },
  link: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, color: Colors.mariner },
});
