import { tText } from '../../i18n';
import { showSystemAlert } from '../../platform/alert';

interface YesOrNo {
  title?: string;
  des: string;
  yes?: string;
  no?: string;
  /** What is agreed to can't be taken back: the yes is red. */
  isGrave?: boolean;
}

/** `askYes` for an open sheet, which would cover the application's own alert. It can only be left by an answer. */
export async function askAboveSheet({
  title = '',
  des,
  yes = 'common.button.yes',
  no = 'common.button.no',
  isGrave,
}: YesOrNo) {
  const buttons = [
    { text: tText(no), style: 'cancel' as const },
    { text: tText(yes), style: isGrave ? ('destructive' as const) : undefined },
  ];
  return (await showSystemAlert({ title: tText(title), message: tText(des), buttons })) === 1;
}
