/*
 * Shows how far a form has come: a row of labels that slides to the current section, and a bar
 * below it that fills up. The caller owns index; when it changes, one effect moves both the labels
 * and the bar, so they stay in step. The row can't be scrolled by hand, which leaves scrollTo to
 * move it. The progressbar role tells a screen reader the same, with a value that counts from 1.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal, readable, useNarrow } from '../../../theme';
import { usePageWidth } from '../parts/usePageWidth';
import type { Section } from '../tables';

/**
 * Looked up by section, so that a title stays with its part whatever the order is.
 */
const titles = {
  documents: 'kyc.form_step_1.title',
  personal: 'kyc.form_step_2.title',
  address: 'kyc.form_step_3.title',
} as const;
/**
 * Looked up by position instead: these follow the place in sections, also when the order differs.
 */
const subTitles = ['kyc.form_step_1.step', 'kyc.form_step_2.step', 'kyc.form_step_3.step'] as const;

/** The page has to be there before its labels begin to move. */
const firstPause = 500;

interface RenderLabelProps {
  section: Section;
  position: number;
  isActive: boolean;
  width: number;
}
function RenderLabel({ section, position, isActive, width }: RenderLabelProps) {
  const isNarrow = useNarrow();
  return (
    <View style={[styles.label, { width }]}>
      <Text value={subTitles[position]} style={[styles.subTitle, isActive && styles.activeSubTitle]} />
      <Text
        value={titles[section]}
        numberOfLines={isNarrow ? 3 : 1}
        adjustsFontSizeToFit={!isNarrow}
        style={[styles.title, isActive && styles.activeTitle]}
      />
    </View>
  );
}

/** How far somebody has come. Nothing here can be pressed: each part leads to the next. */
export function StepTabs({ sections, index }: { sections: Section[]; index: number }) {
  const window = useWindowDimensions().width;
  const pageWidth = usePageWidth();
  // Two thirds leave the start of the next label in sight. The last label is as wide as the
  // window, or the row would end too early to bring it to the left edge: with 390, three labels
  // take 260 + 260 + 390 = 910, and the furthest scroll is 910 - 390 = 520, just 2 * 260.
  const labelWidth = (window * 2) / 3;
  const labels = useRef<ScrollView>(null);
  const [done] = useState(() => new Animated.Value(0));
  // Cleared by go and not by the effect itself: if index changes during the first pause, that
  // timer is dropped and the full pause starts again.
  const isFirst = useRef(true);

  useEffect(() => {
    const go = () => {
      isFirst.current = false;
      labels.current?.scrollTo({ x: index * labelWidth, animated: true });
      // The native driver can't animate a width. The goal is index + 1, so the first of three
      // sections already fills a third: 120 of a page width of 360.
      Animated.timing(done, { toValue: index + 1, duration: 300, useNativeDriver: false }).start();
    };
    const timer = setTimeout(go, isFirst.current ? firstPause : 0);
    return () => clearTimeout(timer);
  }, [index, labelWidth, done]);

  return (
    <View>
      <ScrollView
        ref={labels}
        horizontal
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        style={styles.labels}
      >
        {sections.map((section, position) => (
          <RenderLabel
            key={section}
            section={section}
            position={position}
            isActive={position === index}
            width={position === sections.length - 1 ? window : labelWidth}
          />
        ))}
      </ScrollView>
      <View
        role="progressbar"
        aria-label={`${t(subTitles[index] ?? subTitles[0])}: ${t(titles[sections[index] ?? 'documents'])}`}
        aria-valuemin={0}
        aria-valuemax={sections.length}
        aria-valuenow={index + 1}
        style={styles.bar}
      >
        <Animated.View
          style={[
            styles.done,
            { width: done.interpolate({ inputRange: [0, sections.length], outputRange: [0, pageWidth] }) },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  labels: { flexGrow: 0 },
  label: { paddingLeft: MainHorizontal, paddingRight: 8, paddingBottom: 12 },
  subTitle: {
    fontFamily: fontFamily.primary.medium,
    fontSize: 11,
    lineHeight: 16,
    letterSpacing: 0.8,
    textTransform: 'uppercase',
    color: Colors.boulder,
  },
  activeSubTitle: { color: readable(Colors.blueRibbon) },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24, color: Colors.boulder },
  activeTitle: { color: Colors.black },
  bar: { height: 3, marginHorizontal: MainHorizontal, borderRadius: 2, backgroundColor: Colors.dreltmercury },
  done: { height: 3, borderRadius: 2, backgroundColor: Colors.blueRibbon },
});
