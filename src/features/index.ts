export { BadgeReminder, BadgeReminderStyle, UnlockRewardTicket } from './account/badgeReminder';
export { CodePushUpdateNewBadge } from './account/codePushUpdateNewBadge';
export { openGuarded, passes } from './account/guards';
export { HeaderWelcome } from './account/headerWelcome';
export { Notification } from './account/notification';
export { NotifyKyc as NotifyKYC } from './account/notifyKyc';
export { PhoneNumber } from './account/phoneNumber';
export { ReferralPromotion } from './account/referralPromotion';
export { SuspendWithdrawal } from './account/suspendWithdrawal';
export { TrustPilotSubmit } from './account/trustPilotSubmit';
export { WrapSuspendWithdrawalEmail } from './account/wrapSuspendWithdrawalEmail';
export { BankCard, BankFace, BankRow, BankSection, BankSectionStyle, BankStatus } from './banks/bankCard';
export {
  askBanks,
  isVerifying,
  mostLinkedBanks,
  needsCustomer,
  sortBanks,
  storeBank,
  useAllLinkedBanks,
  useBankLink,
  useLinkedBanks,
  useOldLinkedBanks,
} from './banks/bankLink';
export { BankStatementModal } from './banks/bankStatementModal';
export { InternationalBank } from './banks/internationalBank';
export { InternationalBankAdd } from './banks/internationalBankAdd';
export { USLinkedBank } from './banks/usLinkedBank';
export { AddressField } from './coins/addressField';
export { CryptoManualDepositContainer } from './coins/manualDeposit';
export { SaveWalletAddress } from './coins/saveWalletAddress';
export { isOpenNetwork, SelectCollateralNetwork } from './coins/selectCollateralNetwork';
export { TransactionHash } from './coins/transactionHash';
export { EmojiSelector } from './emoji/emojiSelector';
export { EmojiSheet } from './emoji/emojiSheet';
export { AccountHistory, AccountHistoryList } from './history/accountHistory';
export { AccountActivityDetailItem, HistoryItemHeader } from './history/activityItem';
export { ExportExcel } from './history/exportExcel';
export { HistoryHeaderOverview } from './history/historyHeaderOverview';
export { HistoryList, HistoryListTabView } from './history/historyList';
export { InvestmentHistoryDetail, sellTerm } from './history/investmentHistoryDetail';
export { InvestmentHistoryItem } from './history/investmentHistoryItem';
export { ListHistory } from './history/listHistory';
export { TermHistory } from './history/termHistory';
export { CreditLineTiles, FigureTiles } from './loans/creditLineTiles';
export { LoanComplete } from './loans/loanComplete';
export {
  AvailableCredit,
  CoinAmount,
  CoinPicker,
  CryptoCreditStyle,
  creditFor,
  IsolateRow,
  loanNumber,
  loanText,
  ltvOf,
  MissingList,
} from './loans/loanForm';
export { openLoans, openLostLoan, tellLostLoan } from './loans/lostLoan';
export { principalOf } from './loans/principal';
export { AutoInvestSettingItem } from './loInvest/autoInvestSettingItem';
export { IconLOType, LoanTypeIcon } from './loInvest/iconLOType';
export { autoInvestAmountValidator, investColors, LOManualInvestInput, limitsOf } from './loInvest/investInput';
export { AccountHistoryDetailBuyBackGuaranteed, type InvestmentDetailHandle } from './loInvest/investmentDetail';
export { LOManualInvestItem } from './loInvest/loanCard';
export { LO_PLAN_TERMS } from './loInvest/planTerms';
export {
  type BallColors,
  BallRow,
  convertStringToArray,
  findTicketWin,
  generatePickedNumber,
  ItemNumber,
  maxNumberTicket,
  patternMatched,
  ticketPlaces,
  useBallSize,
} from './lottery/balls';
export { formatDrawDay, nextNumberOf, TitleRight, useSecondsTo } from './lottery/draw';
export { OnPicture } from './lottery/OnPicture';
export { openLottery, openLotteryInstead } from './lottery/openLottery';
export { postNotificationLotterySchedule } from './lottery/postNotificationLotterySchedule';
export { ItemResult, rangeRewards } from './lottery/results';
export { LotteryTracking } from './lottery/tracking';
export { LotteryResultCurrent, LotteryResultCurrentUserRewards, purpleLook } from './lottery/week';
export {
  MarketPriceCache,
  useCryptoFuturesCoinBinance,
  useGivenPrice,
  useMarketPrice,
  WithMarketPrice,
} from './marketPrice/livePrice';
export {
  CryptoFuturesCoinBinance,
  LivePNLText,
  LivePriceText,
  MarketPriceText,
  PNLText,
} from './marketPrice/priceTexts';
export { Toast } from './notices/toast';
export { change, tellFailedOrder, tellNoAnswer, useChangeUnderway, useQuestion } from './orders/change';
export { checkOutgoing } from './orders/checkOutgoing';
export { type CodeOrder, useCodeOrder } from './orders/codeOrder';
export { ConfirmationFooter, ConfirmationFooter as ConfirmOrder } from './orders/confirmationFooter';
export { CreditBalance } from './orders/creditBalance';
export { DebitCardConfirmOTP } from './orders/debitCardConfirmOTP';
export { HoldingWithdraw, useHold } from './orders/holdingWithdraw';
export {
  leaveForWithdrawals,
  openDeposits,
  tellInterrupted,
  tellLostAnswer,
  tellLostDeposit,
} from './orders/lostAnswer';
export { openInstead } from './orders/openInstead';
export { DoneRow, DoneText, OrderDone } from './orders/orderDone';
export { RequestButton } from './orders/requestButton';
export { countShare, ReferralCodeInput } from './referral/codeInput';
export { ReferralCode } from './referral/shareCard';
export {
  type ClosingPrices,
  ProgressSelect,
  SetTPAndTLForm,
  useFormDefaults,
  usePriceDefaults,
} from './shortSelling/closingPrices';
export { type ConfirmedShort, ShortSellingConfirm } from './shortSelling/confirm';
export { ShortFormStyles } from './shortSelling/formStyles';
export { DemoBadge, isTrialOf, ModeSwitch } from './shortSelling/mode';
export { openShorts, tellLostShort, tellShortRefusal } from './shortSelling/outcome';
export { type KnownPrices, usePairPrices } from './shortSelling/pairPrices';
export {
  type OpenedPosition,
  type PositionKind,
  ShortPosition,
  type ShortPositionHandle,
  ShortPositionSheet,
} from './shortSelling/positionDetail';
export { BottomTabNavigator } from './tabs/bottomTabNavigator';
export { BrenmoorBottomMenu } from './tabs/brenmoorBottomMenu';
export { logGiftCards, VoucherGiftCards } from './vouchers/voucherGiftCards';
