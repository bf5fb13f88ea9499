/*
 * Draws a fixed page from text keys and pictures, with no props and no state: a header, six blocks
 * strung on one line, then two plain views that have a short bar instead. A block draws its line
 * before its children, so markers and pictures paint over it. Only `useNarrow` changes the layout,
 * and `Beside` and `Part` both ask it, so they have to be used as a pair. `Line` takes the text
 * key as the React key too, so a key may stand only once in its `parts`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Image, Text, Wrapper } from '../../../components';
import type { TextKey } from '../../../i18n';
import { GlobalStyle, useNarrow } from '../../../theme';
import { AboutStyle as styles } from './AboutStyle';

/** A line whose words have different faces: what stands between them stands in the texts. */
const Line = ({ parts, style }: { parts: [TextKey, object?][]; style: object }) => (
  <Text style={style}>
    {parts.map(([key, own]) => (
      <Text key={key} value={key} style={[style, own]} />
    ))}
  </Text>
);

/**
 * Its line height of 20 equals the height of a step. As the first text of a block it starts at the
 * padding of 30, exactly where `stepAside` puts the marker, so the two stand level.
 */
const Since = ({ value }: { value: TextKey }) => <Text value={value} style={styles.since} />;
/**
 * The style passed in comes last and wins over the base: `milestoneTitle` takes away the top
 * margin of 12, and `blue` also lets the title shrink, so that it wraps beside its icon instead of
 * pushing past the edge.
 */
const Title = ({ value, style }: { value: TextKey; style?: object }) => (
  <Text role="heading" value={value} style={[styles.title, style]} />
);
/**
 * Its bottom margin of 50 makes the space at the end of a block, which has no bottom padding of
 * its own. What follows it within a block takes some of that back: the cards with -25, which
 * leaves 25, and the aims with -20, which leaves 30.
 */
const Des = ({ value }: { value: TextKey }) => <Text value={value} style={styles.des} />;
/**
 * The white fill hides the line behind the ring. Without a style the step takes its place in the
 * flow, as in the milestones and the `today` row; with `stepAside` it is positioned against the
 * block and takes no room from the text.
 */
const Step = ({ style }: { style?: object }) => <View style={[styles.step, style]} />;

/** A part of the way: the line runs down its left side. */
const Block = ({ isGrey, style, children }: { isGrey?: boolean; style?: object; children: ReactNode }) => (
  <View style={[styles.block, isGrey && styles.grey, style]}>
    <View style={styles.line} />
    {children}
  </View>
);

/** What stands side by side: below each other where letters are large. */
const Beside = ({ style, children }: { style: object; children: ReactNode }) => (
  <View style={[style, useNarrow() && styles.stacked]}>{children}</View>
);
/**
 * Belongs directly inside `Beside`. Side by side, the flex values share out the width: 0.8 and 1.2
 * give 40 % and 60 % of what the gap leaves. In a column the same values would divide the height,
 * so `whole` comes last, clears them and lets each part be as tall as its content.
 */
const Part = ({ style, children }: { style: object; children: ReactNode }) => (
  <View style={[style, useNarrow() && styles.whole]}>{children}</View>
);

/** Where the company comes from, and what it is here for. */
export const OurStory = () => (
  <Wrapper bgImage={null}>
    <HorizontalHeader title="account.about" containerStyle={GlobalStyle.common.headerBorderBottom} />

    <Block isGrey>
      <Step style={styles.stepAside} />
      <Since value="about.block_1.since" />
      <Title value="about.block_1.title" />
      <Des value="about.block_1.des" />
    </Block>

    <Block>
      <Step style={styles.stepAside} />
      <Since value="about.block_2.since" />
      <Image source={Images.ourStory1} style={styles.picture1} />
      <Title value="about.block_2.title" />
      <Des value="about.block_2.des" />
    </Block>

    <Block isGrey style={styles.block3}>
      <Step style={styles.stepAside} />
      <Image source={Images.ourStory2} style={styles.picture2} />
      <Title value="about.block_3.title" />
      <Des value="about.block_3.des" />
      <Beside style={styles.cards}>
        <Part style={styles.card}>
          <Image source={Images.icAboutBlock31} style={styles.cardIcon} />
          <Line
            style={styles.cardText}
            parts={[['about.block_3.item_1.title_bold', styles.strong], ['about.block_3.item_1.title']]}
          />
          <Text value="about.block_3.item_1.des" style={styles.cardText} />
        </Part>
        <Part style={styles.card}>
          <Image source={Images.icAboutBlock32} style={styles.cardIcon} />
          <Line
            style={styles.cardText}
            parts={[['about.block_3.item_2.title_bold', styles.strong], ['about.block_3.item_2.title']]}
          />
        </Part>
      </Beside>
    </Block>

    <Block style={styles.block4}>
      <Beside style={styles.frame}>
        <Part style={styles.milestone}>
          <Since value="about.block_4.item_1.since" />
          <Step />
          <Images.icAboutBlock41 width={50} height={50} />
          <Title value="about.block_4.item_1.title" style={styles.milestoneTitle} />
        </Part>
        <Part style={styles.milestone}>
          <Since value="about.block_4.item_2.since" />
          <Step />
          <Images.icAboutBlock42 width={50} height={50} />
          <Line
            style={[styles.title, styles.milestoneTitle]}
            parts={[
              ['about.block_4.item_2.title_1'],
              ['about.block_4.item_2.title_2', styles.green],
              ['about.block_4.item_2.title_3'],
            ]}
          />
          <Text value="about.block_4.item_2.des" style={styles.cardText} />
        </Part>
      </Beside>
    </Block>

    <Block style={styles.block5}>
      <View style={styles.today}>
        <Step />
        <Since value="about.block_5.since" />
      </View>
      <View style={styles.todayTitle}>
        <Images.icAboutBlock51 width={50} height={50} />
        <Title value="about.block_5.title" style={styles.blue} />
      </View>
      {[Images.ourStory3, Images.ourStory4, Images.ourStory5, Images.ourStory6].map((picture) => (
        <Image key={String(picture)} source={picture} style={styles.picture} />
      ))}
      <Des value="about.block_5.des" />
    </Block>

    <Block isGrey style={styles.block6}>
      <Des value="about.block_6.des" />
      <View style={styles.band} />
      <Beside style={styles.aims}>
        <Part style={styles.aim}>
          <Title value="about.block_6.title_bold" />
          <Text value="about.block_6.title" style={styles.aimText} />
        </Part>
        <Part style={styles.aimPicture}>
          <Image source={Images.ourStory7} style={styles.picture7} />
        </Part>
      </Beside>
    </Block>

    <View style={styles.block7}>
      <View style={styles.bar} />
      <View style={styles.promise}>
        <Image source={Images.ourStory8} style={styles.wide} />
        <View style={styles.promiseTexts}>
          <Text value="about.block_7.des_1" style={styles.promiseText} />
          <Line
            style={styles.promiseText}
            parts={[['about.block_7.des_2_1'], ['about.block_7.des_2_2', styles.black], ['about.block_7.des_2_3']]}
          />
          <Text value="about.block_7.des_3" style={styles.promiseText} />
          <Line
            style={styles.promiseText}
            parts={[['about.block_7.des_4_1'], ['about.block_7.des_4_2', styles.black]]}
          />
        </View>
      </View>
    </View>

    <View style={styles.block8}>
      <View style={styles.bar} />
      <Image source={Images.ourStory9} style={[styles.wide, styles.last]} />
      <Title value="about.block_8.title" style={styles.end} />
    </View>
  </Wrapper>
);
