import { HeaderLink, VerticalHeader } from '../../../components';
import { DemoBadge, ModeSwitch, openShorts } from '../../../features';
import type { TextValues } from '../../../i18n';
import type { ShortSellingHistoryTab } from '../../../tables';

interface ShortHeaderProps {
  title: string;
  subtitle?: string;
  descValues?: TextValues;
  isTrial: boolean;
  /** Without it, the mode stays. */
  onMode?: (isTrial: boolean) => void;
  disabled?: boolean;
  /** What the history opens with. */
  history: ShortSellingHistoryTab;
  /** That of the simple mode. */
  isBasic?: boolean;
}

/** The head of the forms: on which money they work, and the way to the history. */
export function ShortHeader(props: ShortHeaderProps) {
  const { title, subtitle, descValues, isTrial, onMode, disabled, history, isBasic } = props;
  return (
    <VerticalHeader
      title={title}
      subtitle={subtitle}
      descValues={descValues}
      titleMenu={
        onMode ? <ModeSwitch isTrial={isTrial} onChange={onMode} disabled={disabled} /> : isTrial && <DemoBadge />
      }
      right={
        <HeaderLink text="common.history" onPress={() => openShorts({ isTrial, activeTabKey: history, isBasic })} />
      }
    />
  );
}
