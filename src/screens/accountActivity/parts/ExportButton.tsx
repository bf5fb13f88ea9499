import { Images } from '../../../assets/images';
import { ExportExcel } from '../../../features';
import { Colors } from '../../../theme';
import { AccountActivityIconAction } from './AccountActivityIconAction';

interface ExportButtonProps {
  url: string;
  /** The middle of the file's name. */
  name: string;
  /** Asks for a range of days first. */
  showDate?: boolean;
}

/** Saves a list as a spreadsheet. */
export const ExportButton = ({ url, name, showDate = false }: ExportButtonProps) => (
  <ExportExcel
    url={url}
    name={name}
    showDate={showDate}
    IconComponent={
      <AccountActivityIconAction icon={<Images.icDownload width={16} height={16} fill={Colors.gray2} />} />
    }
  />
);
