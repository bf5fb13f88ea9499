export default {
  title: 'Register your accreditation',
  title_desc: 'US law requires you to be accredited to invest in 506(c) fundraising offerings',
  subtitle: 'How are you accredited?',
  subtitle_desc:
    'We require proof of accreditation from you that meets the more stringent standard the SEC has put in place – the 506(c) standard – which should work for all accredited deals, including ones that publicly discuss their financing.',
  error: 'You already submitted this form.',
  not_application:
    "Sorry, you're not accredited yet\n\nTo invest in Loan Originator loans, you must be an accredited investor. Please register your accreditation now.",
  application_pending:
    'Sorry, your accreditation is still pending\n\nPlease wait until your accreditation registration is complete before investing. You can track or update your registration by clicking View registration status below.',
  register_now: 'Register now',
  view_registration_status: 'View registration status',
  resubmitting: 'Resubmitting',
  income: {
    title: 'Income',
    label: 'Valid for 1 tax year',
    desc: 'Income of $200,000, or $300,000 with spouse, in each of the past 2 years and expecting the same or more this year.',
    verification_request: {
      title: 'Send verification request to my lawyer, CPA, investment adviser or broker',
      desc: "They'll be asked to confirm that they have seen evidence of your claimed status. No documentation required.",
      verifier_role: 'Verifier role',
      verifier_email: 'Verifier email',
      verifier_role_placeholder: 'Please select a verifier role',
      verifier_email_placeholder: 'Please enter a verifier email',
    },
    upload_document: {
      title: 'Upload document (in English or with English Translation)',
      desc: 'W2, 1040, other IRS or foreign tax authority document containing salary for the past 2 years (%{year_1} and %{year_2}), or a letter from your lawyer, accountant, investment advisor, or investment broker',
      income_documentation: '%{year} Income Documentation',
    },
  },
  assets: {
    title: 'Assets',
    label: 'Valid for 3 months',
    desc: 'Net worth of at least $1,000,000, individually or joint with spouse, excluding your primary residence.',
    net_worth: 'Net worth is at least',
    provide: 'Provide evidence of accreditation',
    verification_request: {
      title: 'Send verification request to my lawyer, CPA, investment adviser or broker',
      desc: "They'll be asked to confirm that they have seen evidence of your claimed status. No documentation required.",
      ssn_question: 'Do you have a U.S. Social Security Number?',
      ssn: 'Social Security Number',
      ssn_helper: 'U.S. law requires a credit report to check debts. This will not affect your credit.',
      ssn_agreement:
        'I authorize AngelList in writing to periodically obtain my credit report for a transaction I am initiating. AngelList may use this data and share it with any issuer solely to verify my investor status in compliance with SEC requirements.',
      total_debt: 'Total Debt',
      total_debt_placeholder: 'Please enter your total debt',
      credit_report: 'Credit report',
      credit_report_desc: 'Upload a credit report stating your liabilities that is dated within the last 30 days.',
    },
    upload_document: {
      title: 'Upload document (in English or with English Translation)',
      desc: 'Upload a statement from a financial institution, asset appraisals, or letter from your lawyer, accountant, investment advisor or investment broker indicating net assets',
      upload: 'Upload',
    },
  },
  confirm: {
    title: "You've submitted accreditation",
    date: 'Date',
    type: 'Type',
    status: 'Status',
    photo_income: 'Photo Income %{year}',
    net_worth: 'Net worth',
    photo_evidence: 'Photo evidence',
  },
};
