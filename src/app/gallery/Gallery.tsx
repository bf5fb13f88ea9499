import { Suspense, useEffect } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Colors } from '../../theme';
import { pages } from './pages';

const isPage = (name: string): name is keyof typeof pages => Object.hasOwn(pages, name);

/** One sheet of the gallery, or their list. */
export function Gallery({ page }: { page: string }) {
  // Sheets take the whole window, not a phone's column of it.
  useEffect(() => document.documentElement.style.setProperty('--stage', '100%'), []);
  if (!isPage(page)) return <Text>{Object.keys(pages).join(', ')}</Text>;
  const Page = pages[page];
  return (
    <ScrollView style={GalleryStyle.sheet}>
      <Suspense fallback={<Text>Loading</Text>}>
        <Page />
      </Suspense>
    </ScrollView>
  );
}

const GalleryStyle = StyleSheet.create({ sheet: { backgroundColor: Colors.white } });
