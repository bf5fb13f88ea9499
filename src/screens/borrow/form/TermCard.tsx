/*
 * Draws one pressable card for a loan term, with its length in days and its yearly rate. The rate
 * inside the term is the one before any advantage; with a free first loan or a promotion the card
 * shows the lowered figure and the old one below it. The caption of a promotion is laid out twice:
 * inside the card, where onLayout measures it, and again in a layer over the card, which takes its
 * height from that measurement and carries the tooltip.
 */
import { useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import type { Promotion, TermDepositReserve } from '../../../api';
import { Card, InvestCardStyle, Text, Tooltips } from '../../../components';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';
import { BorrowStyle as styles } from './BorrowStyle';
import { loweredRate } from './promotions';

interface TermCardProps {
  term: TermDepositReserve;
  isActive: boolean;
  /** The one that lowers its rate now. */
  promotion?: Promotion;
  /** The first loan costs no interest. */
  isFree: boolean;
  onPress: () => void;
}

/** One length of time to borrow for, with its rate. */
export function TermCard({ term, isActive, promotion, isFree, onPress }: TermCardProps) {
  const { term_days, rate } = term;
  // False while the card isn't chosen; React Native skips false entries in a list of styles.
  const color = isActive && styles.onActive;
  /** Explains itself in a sheet: a button, which can't stand inside of the card that is chosen by a press. */
  const [caption, setCaption] = useState<LayoutRectangle>();
  // Shown only under a lowered rate. A free loan goes before a promotion: with a rate of 8 and a
  // DiscountRate of 150 the card says 6.5% above 8%, but 0% above 8% when isFree is set too.
  const oldRate = (
    <Card.Text
      isActive={isActive}
      value={`${rate}% APR`}
      style={[InvestCardStyle.oldRateText, styles.cardOldRate, color]}
    />
  );
  // The layer with the tooltip appears only after the first layout has filled caption. Its
  // box-none lets presses beside the tooltip fall through to the card, so the whole card can still
  // be chosen.
  return (
    <>
      <Card isActive={isActive} onPress={onPress}>
        <Card.Header isActive={isActive} style={styles.cardHeader}>
          {promotion && (
            <Text
              value="invest.limited_time_only"
              onLayout={({ nativeEvent }) => setCaption(nativeEvent.layout)}
              style={[styles.cardCaption, styles.cardCaptionRoom]}
            />
          )}
          <Card.Text
            isActive={isActive}
            value={t('borrow.days', { days: term_days })}
            style={[styles.cardLength, color]}
          />
        </Card.Header>
        <Card.Footer isActive={isActive} style={styles.cardFooter}>
          {isFree || promotion ? (
            <View>
              <Card.Text
                isActive={isActive}
                value={isFree ? '0% APR*' : `${promotion && loweredRate(rate, promotion)}% APR`}
                style={[styles.cardRate, color]}
              />
              {oldRate}
            </View>
          ) : (
            <Card.Text isActive={isActive} value={`${rate}% APR`} style={[styles.cardRate, color]} />
          )}
          {isFree && <FirstOnly isActive={isActive} />}
        </Card.Footer>
      </Card>
      {promotion && caption && (
        <View pointerEvents="box-none" style={[styles.cardHelp, { top: caption.y }]}>
          <Tooltips
            label="invest.limited_time_only"
            labelStyle={[styles.cardCaption, isActive && styles.cardCaptionActive]}
            iconColor={isActive ? '#FFCE7A' : undefined}
            des="borrow.limited_time_only_desc"
            desValues={{
              from_date: Utils.formatLocaleDate(promotion.FromDate),
              to_date: Utils.formatLocaleDate(promotion.ToDate),
            }}
          />
        </View>
      )}
    </>
  );
}

/**
 * Stands below its user, which works because TermCard reads it while rendering, after the module
 * has run.
 */
const FirstOnly = ({ isActive }: { isActive: boolean }) => (
  <Card.Text
    isActive={isActive}
    value={t('borrow.first_borrow')}
    style={[styles.cardNote, isActive && styles.onActive]}
  />
);
