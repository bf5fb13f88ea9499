export default {
  not_kyc: 'You’re not verify your account (KYC)',
};
