/*
 * Shows a download button and runs the export behind it. With showDate a press opens a sheet where
 * a range is picked, and the sheet's own button starts the export; without it the press starts the
 * export at once. Both ways go through the same run function, and its busy state blocks the
 * buttons meanwhile. The permission, the download and the messages to the user are left to
 * exportHistory.
 */
import dayjs from 'dayjs';
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton } from '../../../components/buttons/filledButton';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { DateRange } from '../../../components/fields/dateRange';
import { HeaderModalTitle } from '../../../components/pages/headerModalTitle';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { Colors, MainHorizontal } from '../../../theme';
import { checkStorage, exportHistory, type Range } from './exportHistory';

interface ExportExcelProps {
  /** Where the spreadsheet comes from, below the backend's address. */
  url: string;
  /** The middle of the file's name. */
  name: string;
  /** Asks for a range of dates first. */
  showDate?: boolean;
  /**
   * Takes the place of the download icon; while an export runs, the spinner replaces either.
   */
  IconComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The form that Range asks for, in the device's local time.
 */
const day = (date: dayjs.Dayjs) => date.format('YYYY-MM-DD');

/** A button that saves a history as a spreadsheet. */
export function ExportExcel({ url, name, showDate = true, IconComponent, containerStyle }: ExportExcelProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  // Kept in state so that the limits of the pickers do not shift between renders.
  const [now] = useState(() => dayjs());
  // Mounted on 2024-07-03, it starts as 2024-06-03 to 2024-07-03. Where the month before is
  // shorter, dayjs takes its last day: 31 March 2024 leads back to 29 February.
  const [range, setRange] = useState<Range>({ from: day(now.subtract(1, 'month')), to: day(now) });
  const [busy, setBusy] = useState(false);

  const run = async () => {
    if (busy) return;
    setBusy(true);
    // The sheet closes only once saving is allowed. After a refusal it stays open with the picked
    // range, and nothing is downloaded.
    if (await checkStorage()) {
      sheet.current?.close();
      await exportHistory({ url, name, range, hasRange: showDate });
    }
    // No finally is needed for a failed permission check, download or save: the two awaited
    // functions catch these themselves and return normally.
    setBusy(false);
  };

  return (
    <View style={containerStyle}>
      <Pressable
        role="button"
        aria-label={t('export_excel.title')}
        aria-busy={busy}
        disabled={busy}
        onPress={() => (showDate ? sheet.current?.open() : run())}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        {busy ? (
          <ActivityIndicator color={Colors.gray} />
        ) : (
          (IconComponent ?? <Images.icDownload width={22} height={22} fill={Colors.black50} />)
        )}
      </Pressable>
      {showDate && (
        <BottomSheetModal ref={sheet}>
          <HeaderModalTitle title="export_excel.title" theme="light" />
          <View style={styles.body}>
            <DateRange
              from={{
                value: range.from,
                minimumDate: now.subtract(12, 'month').valueOf(),
                maximumDate: range.to,
                // The end of the range limits its start, and the start limits the end, so the
                // pickers are kept from crossing.
                onChangeDate: (from) => setRange({ ...range, from }),
              }}
              to={{
                value: range.to,
                minimumDate: range.from,
                maximumDate: now.valueOf(),
                onChangeDate: (to) => setRange({ ...range, to }),
              }}
              style={styles.range}
            />
            <FilledButton title="common.button.export" loading={busy} onPress={run} />
          </View>
        </BottomSheetModal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  body: { paddingHorizontal: MainHorizontal },
  range: { marginVertical: 15 },
});
