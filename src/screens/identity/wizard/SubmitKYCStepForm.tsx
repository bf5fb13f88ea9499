import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountReducerEnums, store, updateReduxAction, useAccount, useCached, useProfile } from '../../../store';
import { SubmitKYCStepForm3 } from '../address/SubmitKYCStepForm3';
import { SubmitKycStepForm2 } from '../documents/SubmitKycStepForm2';
import { SubmitKYCStepForm1 } from '../personal/SubmitKYCStepForm1';
import { takeNote } from '../rejections';
import { firstRejected, hasInquiry, isAmerican, sectionsOf } from '../rules';
import type { Section } from '../tables';
import { StepTabs } from './StepTabs';
import type { StepProps } from './steps';

const forms = { personal: SubmitKYCStepForm1, documents: SubmitKycStepForm2, address: SubmitKYCStepForm3 };

/** The application in its three parts, one after the other. */
export function SubmitKYCStepForm({ setLoading, logUserActivities }: Omit<StepProps, 'onChangeTab'>) {
  const profile = useProfile();
  const isUS = isAmerican(profile, useAccount('infoLocation'));
  const sections = sectionsOf(hasInquiry(useAccount('systemConfig')), isUS);
  const stored = Number(useCached(AccountReducerEnums.userKYCStep));
  // Its own: the stored one also says where somebody shall begin next time.
  const [index, setIndex] = useState(() => Math.min(Math.max(stored - 1, 0), sections.length - 1));
  const active = sections[index] as Section;
  const [seen, setSeen] = useState<Section[]>([active]);
  if (!seen.includes(active)) setSeen([...seen, active]);

  const onChangeTab = (next: number) => {
    store.dispatch(updateReduxAction(AccountReducerEnums.userKYCStep, next + 1));
    setIndex(next);
  };

  const note = profile?.DiscardNote;
  /** Whoever was sent back begins where the first reason belongs. */
  const checkError = useEffectEvent(() => {
    if (note) onChangeTab(firstRejected(takeNote(note), sections));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another look at the profile can bring another note
  useEffect(() => checkError(), [note]);

  return (
    <View style={styles.frame}>
      <StepTabs sections={sections} index={index} />
      {sections
        .filter((section) => seen.includes(section))
        .map((section) => {
          const Form = forms[section];
          return (
            // By its part, not by its place: the order can change while somebody fills it in.
            <View key={section} style={section === active ? styles.frame : styles.hidden}>
              <Form setLoading={setLoading} logUserActivities={logUserActivities} onChangeTab={onChangeTab} />
            </View>
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, hidden: { display: 'none' } });
