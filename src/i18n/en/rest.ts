import about from './about';
import aboutYou from './aboutYou';
import account from './account';
import accountActivity from './accountActivity';
import accountActivityDetail from './accountActivityDetail';
import accountActivityOverview from './accountActivityOverview';
import accountDetail from './accountDetail';
import accountHistory from './accountHistory';
import accountHistoryDetail from './accountHistoryDetail';
import accreditation from './accreditation';
import achievement from './achievement';
import achievementHistory from './achievementHistory';
import affiliate from './affiliate';
import apto from './apto';
import assignmentAgreement from './assignmentAgreement';
import autoInvest from './autoInvest';
import autoInvestPlan from './autoInvestPlan';
import badgeReminder from './badgeReminder';
import bankInfo from './bankInfo';
import borrow from './borrow';
import budget from './budget';
import buyBackGuaranteedHistory from './buyBackGuaranteedHistory';
import changeNetwork from './changeNetwork';
import chatSupport from './chatSupport';
import communicate from './communicate';
import community from './community';
import credit from './credit';
import creditBalance from './creditBalance';
import crypto from './crypto';
import cryptoCredit from './cryptoCredit';
import cryptoCreditHistory from './cryptoCreditHistory';
import cryptoCreditLine from './cryptoCreditLine';
import cryptoDetail from './cryptoDetail';
import cryptoFutures from './cryptoFutures';
import cryptoInvest from './cryptoInvest';
import cryptoLendSetting from './cryptoLendSetting';
import cryptoManualDeposit from './cryptoManualDeposit';
import cryptoSwap from './cryptoSwap';
import debitCard from './debitCard';
import depositConfirm from './depositConfirm';
import depositCrypto from './depositCrypto';
import depositFiat from './depositFiat';
import emoji from './emoji';
import errorReport from './errorReport';
import exportExcel from './exportExcel';
import extension from './extension';
import forgotPassword from './forgotPassword';
import giftBox from './giftBox';
import helpSupport from './helpSupport';
import historyHeaderOverview from './historyHeaderOverview';
import home from './home';
import invest from './invest';
import investedLoan from './investedLoan';
import investmentHistory from './investmentHistory';
import kit from './kit';
import kyc from './kyc';
import lending from './lending';
import lo from './lo';
import loanHistory from './loanHistory';
import loanPaymentSchedule from './loanPaymentSchedule';
import lockScreen from './lockScreen';
import loDetail from './loDetail';
import loginActivity from './loginActivity';
import loManualInvest from './loManualInvest';
import lottery from './lottery';
import membership from './membership';
import membershipHistory from './membershipHistory';
import membershipPointRecord from './membershipPointRecord';
import nftReward from './nftReward';
import notification from './notification';
import notifykyc from './notifykyc';
import onboardAuth from './onboardAuth';
import outDate from './outDate';
import pay from './pay';
import petDonations from './petDonations';
import pro from './pro';
import recallExcess from './recallExcess';
import redeemStar from './redeemStar';
import referral from './referral';
import referralPromotion from './referralPromotion';
import repay from './repay';
import requestTransfer from './requestTransfer';
import required2fa from './required2fa';
import saveWalletAddress from './saveWalletAddress';
import scanQrCode from './scanQrCode';
import scanSignIn from './scanSignIn';
import secondaryMarketHistory from './secondaryMarketHistory';
import secondMarketLo from './secondMarketLo';
import security from './security';
import setting from './setting';
import settingAppleEmail from './settingAppleEmail';
import shortSelling from './shortSelling';
import shortSellingHistory from './shortSellingHistory';
import shortSellingRepayment from './shortSellingRepayment';
import shortSellingSetting from './shortSellingSetting';
import shortSellingTransfer from './shortSellingTransfer';
import smsConfirmation from './smsConfirmation';
import thankYou from './thankYou';
import topup from './topup';
import transfer from './transfer';
import transferCollateral from './transferCollateral';
import uploadFiles from './uploadFiles';
import voucher from './voucher';
import withdrawCrypto from './withdrawCrypto';
import withdrawFee from './withdrawFee';
import withdrawFiat from './withdrawFiat';
import zendesk from './zendesk';

/** The texts of all other screens. */
export const rest = {
  home,
  deposit_fiat: depositFiat,
  deposit_crypto: depositCrypto,
  lending,
  pro,
  crypto,
  crypto_detail: cryptoDetail,
  referral,
  transfer,
  membership,
  membership_point_record: membershipPointRecord,
  membership_history: membershipHistory,
  account,
  account_activity: accountActivity,
  account_activity_detail: accountActivityDetail,
  zendesk,
  forgot_password: forgotPassword,
  onboard_auth: onboardAuth,
  invest,
  withdraw_crypto: withdrawCrypto,
  scan_qr_code: scanQrCode,
  setting,
  borrow,
  withdraw_fiat: withdrawFiat,
  security,
  account_history: accountHistory,
  investment_history: investmentHistory,
  loan_history: loanHistory,
  secondary_market_history: secondaryMarketHistory,
  buy_back_guaranteed_history: buyBackGuaranteedHistory,
  account_history_detail: accountHistoryDetail,
  recall_excess: recallExcess,
  redeem_star: redeemStar,
  repay,
  topup,
  pay,
  setting_apple_email: settingAppleEmail,
  crypto_invest: cryptoInvest,
  crypto_credit: cryptoCredit,
  crypto_credit_history: cryptoCreditHistory,
  crypto_credit_line: cryptoCreditLine,
  transfer_collateral: transferCollateral,
  lo_manual_invest: loManualInvest,
  lo_detail: loDetail,
  lo,
  auto_invest: autoInvest,
  auto_invest_plan: autoInvestPlan,
  invested_loan: investedLoan,
  loan_payment_schedule: loanPaymentSchedule,
  assignment_agreement: assignmentAgreement,
  notification,
  sms_confirmation: smsConfirmation,
  achievement,
  bank_info: bankInfo,
  about_you: aboutYou,
  kyc,
  account_detail: accountDetail,
  '2nd_market_lo': secondMarketLo,
  achievement_history: achievementHistory,
  crypto_manual_deposit: cryptoManualDeposit,
  about,
  affiliate,
  login_activity: loginActivity,
  help_support: helpSupport,
  scan_sign_in: scanSignIn,
  withdraw_fee: withdrawFee,
  extension,
  badge_reminder: badgeReminder,
  history_header_overview: historyHeaderOverview,
  thank_you: thankYou,
  account_activity_overview: accountActivityOverview,
  upload_files: uploadFiles,
  request_transfer: requestTransfer,
  deposit_confirm: depositConfirm,
  credit_balance: creditBalance,
  pet_donations: petDonations,
  voucher,
  gift_box: giftBox,
  save_wallet_address: saveWalletAddress,
  export_excel: exportExcel,
  accreditation,
  chat_support: chatSupport,
  short_selling_transfer: shortSellingTransfer,
  short_selling: shortSelling,
  short_selling_repayment: shortSellingRepayment,
  short_selling_history: shortSellingHistory,
  short_selling_setting: shortSellingSetting,
  lottery,
  budget,
  crypto_futures: cryptoFutures,
  lock_screen: lockScreen,
  out_date: outDate,
  nft_reward: nftReward,
  apto,
  debit_card: debitCard,
  credit,
  crypto_swap: cryptoSwap,
  change_network: changeNetwork,
  referral_promotion: referralPromotion,
  crypto_lend_setting: cryptoLendSetting,
  communicate,
  community,
  notifykyc,
  required_2fa: required2fa,
  emoji,
  error_report: errorReport,
  kit,
};
