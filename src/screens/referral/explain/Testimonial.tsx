/*
 * Shows quotes of customers under two tabs, one for those who brought friends and one for those
 * who were brought. The tabs are taken from the keys of the testimonials, and the chosen tab is
 * the only state: it picks the list whose cards are drawn. Each card ends with the author and the
 * badge of their level.
 */
import { useState } from 'react';
import { ImageBackground, Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { MembershipLevel, MembershipTypes } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { testimonials } from './testimonials';

/**
 * Follows the data: another group there becomes another tab here, and needs a text under
 * referral.testimonial with the same name.
 */
type Tab = keyof typeof testimonials;
/**
 * Object.keys gives plain strings, hence the cast. The order in which the groups are written is
 * the order of the tabs.
 */
const tabs = Object.keys(testimonials) as Tab[];

/** The badge of a level, as it stands beside a name. */
function getMembership(level: number) {
  // Returns a component to be drawn, not a picture source. A level that is none of the three named
  // here gets the member's badge.
  if (level === MembershipLevel.DIAMOND) return Images.imgTestimonialDiamond;
  if (level === MembershipLevel.PLATINUM) return Images.imgTestimonialPlatinum;
  return level === MembershipLevel.GOLD ? Images.imgTestimonialGold : Images.imgTestimonialMember;
}

/** What others say who have brought friends, or were brought. */
export function Testimonial() {
  const [tab, setTab] = useState<Tab>('referrers');
  return (
    <ImageBackground source={Images.bgTestimonial} resizeMode="cover" imageStyle={styles.picture} style={styles.block}>
      <Text role="heading" value="referral.testimonial.title" style={styles.title} />
      <View role="tablist" aria-label={t('referral.testimonial.title')} style={styles.tabs}>
        {tabs.map((one) => (
          <Pressable
            key={one}
            role="tab"
            aria-selected={one === tab}
            onPress={() => setTab(one)}
            style={({ pressed }) => [styles.tab, one === tab && styles.selected, pressed && styles.pressed]}
          >
            <Text value={`referral.testimonial.${one}`} style={[styles.tabText, one === tab && styles.selectedText]} />
          </Pressable>
        ))}
      </View>
      {testimonials[tab].map(({ author, desc, level }) => {
        // The capital letter matters: JSX takes a lower-case name for a built-in element. The
        // badge has no text, so the view around it carries the title of the level for screen
        // readers.
        const Badge = getMembership(level);
        return (
          <View key={author} style={styles.card}>
            <Text originalValue={desc} style={styles.quote} />
            <View style={styles.footer}>
              <Text originalValue={author} style={styles.author} />
              <View accessible role="img" aria-label={MembershipTypes[level].title}>
                <Badge height={24} />
              </View>
            </View>
          </View>
        );
      })}
    </ImageBackground>
  );
}

const { bold, semiBold } = fontFamily.primary;
/**
 * Used for both the line and the text of the chosen tab.
 */
const orange = '#F39E13';

/**
 * Tabs that aren't chosen have a transparent line of the same 2 points, so nothing moves when the
 * choice changes. The negative margin stretches the block across the padding of the page.
 */
const styles = StyleSheet.create({
  block: {
    marginTop: 36,
    marginHorizontal: -MainHorizontal,
    padding: MainHorizontal,
    paddingVertical: 36,
    gap: 12,
    backgroundColor: '#14215C',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  title: { fontFamily: bold, fontSize: 30, lineHeight: 38, textAlign: 'center', color: Colors.white },
  tabs: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginBottom: 8 },
  tab: { minHeight: 44, justifyContent: 'center', borderBottomWidth: 2, borderBottomColor: 'transparent' },
  selected: { borderBottomColor: orange },
  pressed: { opacity: 0.7 },
  tabText: { fontSize: 13, lineHeight: 18, letterSpacing: 1.5, textTransform: 'uppercase', color: Colors.white },
  selectedText: { fontFamily: semiBold, color: orange },
  card: { borderRadius: 14, overflow: 'hidden', backgroundColor: Colors.white },
  quote: { padding: 16, fontSize: 15, lineHeight: 22 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: '#F3F4F7',
  },
  author: { flexShrink: 1, fontFamily: semiBold, fontSize: 14, lineHeight: 19 },
});
