import { useState } from 'react';
import { Pressable, View } from 'react-native';
import type { AccreditationRegistration } from '../../../api';
import { ScrollRow, Text, VerticalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { GlobalStyle } from '../../../theme';
import { AccreditationModal } from './AccreditationModal';
import { AccreditationStyle as styles } from './AccreditationStyle';
import { Card } from './Card';
import { type Method, methods } from './methods';

interface AccreditationParams {
  /** There is a registration to look at. */
  submitted?: boolean;
  /** The latest one: its answers are filled in. */
  accreditation?: AccreditationRegistration;
}

/** By what somebody is accredited: what they earn, or what they own. */
export function Accreditation({ navigation, route }: ScreenProps<AccreditationParams | undefined>) {
  const { submitted, accreditation } = route.params ?? {};
  const [isOpen, setOpen] = useState(false);
  // The sheet still shows its card while it slides away.
  const [card, setCard] = useState<Method>();
  return (
    <Wrapper bgFull>
      <VerticalHeader
        title="accreditation.title"
        subtitle="accreditation.title_desc"
        right={
          submitted && (
            <Pressable role="button" hitSlop={14} onPress={() => navigation.navigate('ACCREDITATION_COMPLETE')}>
              <Text value="common.button.review" style={GlobalStyle.common.headerRightButtonText} />
            </Pressable>
          )
        }
      />
      <View style={styles.section}>
        <Text role="heading" value="accreditation.subtitle" style={styles.subtitle} />
        <Text value="accreditation.subtitle_desc" style={styles.text} />
      </View>
      <ScrollRow contentContainerStyle={styles.cards}>
        {methods.map((method) => (
          <Card
            key={method.value}
            card={method}
            onSelect={() => {
              setCard(method);
              setOpen(true);
            }}
          />
        ))}
      </ScrollRow>
      <AccreditationModal visible={isOpen} item={card} accreditation={accreditation} onClose={() => setOpen(false)} />
    </Wrapper>
  );
}
