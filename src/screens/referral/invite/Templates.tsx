import { useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Carousel, Text } from '../../../components';
import type { CarouselHandle } from '../../../components/lists/carousel';
import { t } from '../../../i18n';
import { Colors, MainHorizontal } from '../../../theme';

interface TemplatesProps {
  templates: string[];
  selected: number;
  onSelect: (index: number) => void;
}

/** The texts of an invitation, side by side: the one in view is sent. */
export function Templates({ templates, selected, onSelect }: TemplatesProps) {
  const carousel = useRef<CarouselHandle>(null);
  const width = useWindowDimensions().width - 4 * MainHorizontal;
  if (templates.length === 0) return null;
  return (
    <View>
      <Text value="referral.sms.your_message" style={styles.caption} />
      <Carousel
        ref={carousel}
        interval={selected + 1}
        onChange={onSelect}
        items={templates.map((template, index) => (
          <View key={template} aria-hidden={index !== selected} style={{ width }}>
            <View style={styles.page}>
              <Text originalValue={template} style={styles.text} />
            </View>
          </View>
        ))}
      />
      <View role="radiogroup" aria-label={t('referral.sms.your_message')} style={styles.dots}>
        {templates.map((template, index) => (
          <Pressable
            key={template}
            role="radio"
            aria-checked={index === selected}
            aria-label={template}
            onPress={() => carousel.current?.goTo(index)}
            style={styles.target}
          >
            <View style={[styles.dot, index !== selected && styles.other]} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { marginBottom: 6, fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  page: { flex: 1, minHeight: 96, padding: 16, borderRadius: 12, backgroundColor: '#EEF3FD' },
  text: { fontSize: 15, lineHeight: 22 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.mariner },
  other: { opacity: 0.6, transform: [{ scale: 0.8 }], backgroundColor: '#5F6470' },
});
