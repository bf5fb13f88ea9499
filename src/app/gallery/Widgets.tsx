/*
 * Shows one part of the kit at a time, chosen from a row of buttons that scrolls sideways. The
 * keys of one record serve as titles, as state and for finding the component.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FilledButton } from '../../components';
import { Cards } from './widgets/Cards';
import { Charts } from './widgets/Charts';
import { Lists } from './widgets/Lists';
import { Lottery } from './widgets/Lottery';
import { Screens } from './widgets/Screens';
import { Small } from './widgets/Small';

/**
 * A part added here gets its button by itself.
 */
const parts = { Lists, Charts, Small, Cards, Lottery, Screens };

/** The second half of the kit in its states, part by part. */
export default function Widgets() {
  const [part, setPart] = useState<keyof typeof parts>('Lists');
  // Switching unmounts the former part, so whatever state it held starts afresh when it is chosen
  // again.
  const Part = parts[part];
  return (
    <>
      <ScrollView horizontal contentContainerStyle={{ gap: 8, padding: 10 }}>
        {(Object.keys(parts) as (keyof typeof parts)[]).map((name) => (
          <FilledButton
            key={name}
            title={name}
            btnType={name === part ? 'primary' : 'secondary'}
            onPress={() => setPart(name)}
          />
        ))}
      </ScrollView>
      <Part />
    </>
  );
}
