/*
 * Joins the general field for coins with live prices to the futures form. `IconItem` draws both
 * the chosen coin and the entries of the list, so they look alike.
 */
import type { CryptoFutureSetting } from '../../../api';
import { RealtimeCryptoField } from '../../../components';
import { Utils } from '../../../utils';
import { IconItem } from '../parts/IconItem';
import { fieldStyles } from './fieldStyles';

interface CryptoFuturesCoinsProps {
  coins: CryptoFutureSetting[];
  /**
   * Undefined as long as no coin is chosen, and the field then has no default value.
   */
  coin: CryptoFutureSetting | undefined;
  /**
   * Gets the whole setting of the coin, not just its id.
   */
  onChangeCoin: (coin: CryptoFutureSetting) => void;
}

/** The coin whose price is staked on, chosen from a list with live prices. */
export const CryptoFuturesCoins = ({ coins, coin, onChangeCoin }: CryptoFuturesCoinsProps) => (
  <RealtimeCryptoField
    coins={coins}
    defaultValue={coin}
    onChange={onChangeCoin}
    label="crypto_futures.form_crypto_title"
    getLabelOption={Utils.getCoinAsset}
    getValueOption={({ id }) => String(id)}
    LabelComponent={IconItem}
    SelectItemComponent={IconItem}
    containerStyle={fieldStyles.row}
  />
);
