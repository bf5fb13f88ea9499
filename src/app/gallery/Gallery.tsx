import { Suspense } from 'react';
import { ScrollView, Text } from 'react-native';
import { pages } from './pages';

const isPage = (name: string): name is keyof typeof pages => Object.hasOwn(pages, name);

/** One sheet of the gallery, or their list. */
export function Gallery({ page }: { page: string }) {
  if (!isPage(page)) return <Text>{Object.keys(pages).join(', ')}</Text>;
  const Page = pages[page];
  return (
    <ScrollView>
      <Suspense fallback={<Text>Loading</Text>}>
        <Page />
      </Suspense>
    </ScrollView>
  );
}
