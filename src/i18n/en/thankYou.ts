export default {
  title: 'Welcome aboard!',
  desc: "Thanks for signing up to Tarvelle. We've sent a verification link to your email address.",
};
