/*
 * Explains how points are earned, as a small picture equation of money and points, above the level
 * cards in their explained form. The record comes from the route parameters or else from the
 * store, and settings and level are derived from it where the caller gave none. With no record
 * from either place the screen renders nothing and goes back.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Body, HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { type Membership, useCached } from '../../../store';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { type MembershipSettings, Utils } from '../../../utils';
import { MembershipCard } from './MembershipCard';

interface Params {
  /** All that isn't given comes from the stored record. */
  membership?: Membership;
  membershipPoint?: object;
  /**
   * Left out, it is worked out from the same record that the cards show.
   */
  settings?: MembershipSettings;
  /** The card that is brought into sight. */
  currentLevel?: number;
}

/** How points are earned, and what each level asks for and brings. */
export function MembershipHIW({ route, navigation }: ScreenProps<Params | undefined>) {
  const stored = useCached('membership');
  // The parameters as a whole may be missing, hence the empty object. The stored record steps in
  // when membership is undefined; settings and currentLevel stay undefined until the cards need
  // them.
  const { membership = stored, settings, currentLevel } = route.params ?? {};
  // A plain boolean as the effect's dependency: a fresh record object doesn't run the effect
  // again, while losing the record does.
  const isUnknown = !membership;
  const isNarrow = useNarrow();
  // Going back is a side effect and has to wait until rendering is over.
  useEffect(() => {
    if (isUnknown) navigation.goBack();
  }, [isUnknown, navigation]);
  // Stands after all the hooks, because they must run in the same order on each render.
  if (!membership) return null;
  // Stacked parts do without flex: 1, which would share out height there instead of width.
  const column = isNarrow ? styles.line : styles.column;
  return (
    <Wrapper theme="dark" enabledAvoidKeyboard={false}>
      <HorizontalHeader title="membership.how_membership_work" />
      <Body containerStyle={styles.body}>
        <Text value="membership.how_it_work_detail" style={styles.text} />
        <View style={isNarrow ? styles.below : styles.sum}>
          <View style={column}>
            <Images.icGulden width={50} height={50} />
            <Text value="membership.every_dollar" style={styles.dollar} />
            <Text value="membership.invest_borrow" style={styles.small} />
          </View>
          <View style={[column, !isNarrow && styles.equal]}>
            <Images.icEqual />
          </View>
          <View style={column}>
            <Images.icDigital width={50} height={50} />
            <Text value="membership.membership_point" style={[styles.small, styles.point]} />
          </View>
        </View>
        <MembershipCard
          isExplained
          membership={membership}
          settings={settings ?? Utils.getSettings(membership)}
          currentLevel={currentLevel ?? Utils.getCurrentLevel(membership)}
        />
      </Body>
    </Wrapper>
  );
}

/**
 * The margin of 25 starts the equals sign halfway down the icons beside it, which are 50 high. It
 * is left out when the parts are stacked.
 */
const styles = StyleSheet.create({
  body: { backgroundColor: 'transparent', paddingBottom: 24 },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: '#C3CADA' },
  sum: { flexDirection: 'row', justifyContent: 'center', marginTop: 20 },
  below: { marginTop: 20, rowGap: 14 },
  line: { alignItems: 'center' },
  column: { flex: 1, alignItems: 'center' },
  equal: { marginTop: 25 },
  dollar: {
    marginTop: 10,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.buttercup,
  },
  small: { marginTop: 2, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#C3CADA' },
  point: { marginTop: 10, color: '#7DB9EE' },
});
