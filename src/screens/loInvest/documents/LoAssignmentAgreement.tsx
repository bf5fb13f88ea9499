import { Pressable, StyleSheet, View } from 'react-native';
import { type AssignmentAgreement, agreementPaperUrl, agreementsUrl, getAgreements } from '../../../api';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import { MembershipHistoryStyle as columns } from '../../../components/lists/membershipHistory';
import type { ScreenProps } from '../../../components/pages/screen';
import { PagedList, readPage, usePagedRows, usePagedState } from '../../../features/history/historyList';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';

const size = 20;

/** The contracts behind the loans that a plan buys: each opens as a document. */
export function LoAssignmentAgreement({ navigation, route }: ScreenProps<{ id: number | string }>) {
  const packageID = route.params.id;
  const pages = usePagedRows(
    agreementsUrl(packageID),
    async () => readPage<AssignmentAgreement>(await getAgreements(packageID), size),
    { size, isWhole: true },
  );
  const { rows: agreements = [] } = usePagedState(pages);

  const open = ({ id, name, currency, version }: AssignmentAgreement) =>
    navigation.navigate(Route.PDF_VIEWER, {
      url: agreementPaperUrl(id),
      title: `${name} - ${currency} - v${version}`,
    });

  return (
    <Wrapper
      bgImage={null}
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      style={{ backgroundColor: Colors.white }}
    >
      <HorizontalHeader title="assignment_agreement.title" />
      <View style={columns.headerListContainer}>
        <Text value="assignment_agreement.name" style={[columns.headerListTitle, styles.name]} />
        <Text value="assignment_agreement.currency" style={columns.headerListTitle} />
        <Text value="assignment_agreement.version" style={[columns.headerListTitle, styles.last]} />
      </View>
      <PagedList
        pages={pages}
        entries={agreements}
        keyOf={({ id }) => String(id)}
        renderEntry={(agreement) => (
          <Pressable
            role="button"
            onPress={() => open(agreement)}
            style={({ pressed }) => [columns.itemContainer, pressed && styles.pressed]}
          >
            <Text originalValue={agreement.name} style={[columns.itemText, styles.name, styles.link]} />
            <Text originalValue={agreement.currency} style={columns.itemText} />
            <Text originalValue={`v${agreement.version}`} style={[columns.itemText, styles.last]} />
          </Pressable>
        )}
        onRefresh={() => void pages.load()}
        refreshTitle="common.pull_to_refresh"
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  name: { flex: 2, marginRight: 12 },
  link: { color: Colors.mariner },
  last: { textAlign: 'right' },
  pressed: { opacity: 0.6 },
});
