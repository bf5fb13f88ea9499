import type { CollateralPair } from '../../../api';
import { Picker } from '../../../components';
import { ShortSellingCalc } from '../../../utils';

interface PairPickerProps {
  pairs: CollateralPair[];
  pair: CollateralPair;
  onChange: (pair: CollateralPair) => void;
}

/** In which pair something is done. */
export const PairPicker = ({ pairs, pair, onChange }: PairPickerProps) => (
  <Picker
    label="short_selling_transfer.pairs"
    title="short_selling_transfer.pairs"
    isSearch={false}
    isHideError
    options={pairs}
    value={pair}
    onChange={(chosen) => onChange(chosen as CollateralPair)}
    getLabelOption={(option) => ShortSellingCalc.getPairName(option as CollateralPair)}
    getValueOption={(option) => (option as CollateralPair).ID}
    testID="pair"
  />
);
