/**
 * Supplies the texts for spending STAR on a lower rate. The limit of 3 is written into description
 * and must be changed together with any limit enforced elsewhere. The percent sign in note is part
 * of the text, so amount 1.5 reads "lower your rate by 1.5%".
 */
export default {
  title: 'Redeem STAR',
  header: 'STAR balance: %{balance}',
  description: 'You can apply a maximum of 3 STAR at one time.',
  amount_label: 'How many STAR do you want to redeem?',
  note: 'This will lower your rate by %{amount}%',
};
