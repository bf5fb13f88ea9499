export default {
  title: 'Welcome aboard!',
  desc: "Thanks for signing up to Tarvelle. We've sent a verification link to your email address.\nPlease click this link to finish setting up your account.",
};
