/**
 * Supplies notification titles and bodies, grouped by area and then by event. Loan reminders
 * escalate from done (matured today) through done_1 (yesterday) to done_2, and the last two also
 * need overAmount. Entries ending in _1 under loan matches add a repayment date, so they require
 * dueDate. In membershipPoint one amount fills both points and dollars: 500 reads "500 points for
 * investing $500", which holds only at one point per dollar. The Max variants drop the next-level
 * values. system.common passes the supplied title and content through unchanged. nextLevel is
 * keyed by level number as a string, so '2' gives Platinum.
 */
export default {
  mark_all_read: 'Mark all as read',
  clear_all: 'Clear All',
  detail: 'Notification Detail',
  no_data: 'No new notifications',
  categories: 'Kinds of notifications',
  unread: 'Unread',
  category: {
    system: 'System Announcement',
    suggest: 'Suggestion',
    normal: 'Notifications Announcement',
  },
  invest: {
    done: {
      title: 'Your investment has matured',
      desc: 'Your investment of $%{amount} matured on %{expiredDate}. You earned $%{interestAmount} interest on your principal, bringing your total to $%{totalAmount}. Your money is in your account and ready to use.',
    },
    match: {
      title: 'Your investment order matched',
      desc: 'Congrats – your investment order of $%{amount} has matched! Your money is on its way to the borrower and you’ll start earning %{rate}% APR immediately. To track your investment, please visit your History page.',
    },
    partialMatch: {
      title: 'Your investment order partially matched',
      desc: 'Your investment order of $%{amount} partially matched. We found a borrower to accept your rate and term on $%{matchedAmount}, and we’ll continue trying to match the rest. In the meantime, you can track your order on your History page.',
    },
    partialMatchLast: {
      title: 'Your investment order is now fully matched',
      desc: 'Your investment order of $%{amount} is now fully matched. We found a borrower to accept your rate and term on the remaining $%{matchedAmount}. You can track your investment on your History page.',
    },
    membershipPoint: {
      desc: 'You earned %{amount} points for investing $%{amount}. Your total is now %{totalAmount} points – you need just %{amountToNextLevel} to reach %{nextLevel}!',
      title: 'Congrats! You earned %{amount} membership points',
    },
    membershipPointMax: {
      desc: 'You earned %{amount} points for investing $%{amount}. Your total is now %{totalAmount} points.',
      title: 'Congrats! You earned %{amount} membership points',
    },
    repaidEarly: {
      title: 'Your investment has been repaid early',
      desc: 'Your investment of %{amount} has been repaid early. Please click here to check your dashboard and reinvest your money.',
    },
    repaidEarlyLiquidated: {
      title: 'Your investment has ended early',
      desc: "The value of your borrower's collateral fell to 110% of your principal and earned interest. To avoid risk to your principal, we've sold the collateral and repaid you $%{totalAmount}. ",
    },
    selling: {
      title: "We're selling your investment",
      desc: "Your investment order has rejoined the matching queue. Once sold, we'll return your principal of $%{amount} and pay you 2% APR on elapsed term time. In the meantime, you can cancel your sell order from your History page.",
    },
    sold: {
      title: 'Your investment was sold',
      desc: "We've sold your investment order. Your principal of $%{amount} and 2%APR earned interest of $%{interestAmount} are in your account and ready to use.",
    },
  },
  loan: {
    done: {
      title: 'Your loan has matured',
      desc: 'Your loan of $%{amount} matured today! Please repay a total of $%{paidAmount} as soon as possible to avoid extra overdue fee.',
    },
    done_1: {
      title: 'Hurry! Repay your loan now',
      desc: 'Your loan of $%{amount} matured yesterday! Please repay a total of $%{paidAmount} including $%{overAmount} overdue fee as soon as possible to get your collateral back.',
    },
    done_2: {
      title: 'Last call! Repay your loan now',
      desc: 'Your loan of $%{amount} matured a while ago! Please repay a total of $%{paidAmount} including an $%{overAmount} overdue fee as soon as possible or your collateral will be sold.',
    },
    match: {
      title: 'Your loan order matched',
      desc: 'Congrats – your loan order of $%{amount} has matched! The money is in your account and ready to use. Repay before %{dueDate} and we’ll return your collateral. To track your loan, please visit your History page.',
    },
    partialMatch: {
      title: 'Your loan order partially matched',
      desc: 'Your loan order of $%{amount} partially matched. We found a investor to accept your rate and term on $%{matchedAmount}, and we’ll continue trying to match the rest. In the meantime, you can track your order on your History page.',
      title_1: 'Your loan order partially matched',
      desc_1:
        'Your loan order of $%{amount} partially matched. We found a investor to accept your rate and term on $%{matchedAmount}, and we’ll continue trying to match the rest. Repay before %{dueDate} and we’ll return your collateral. In the meantime, you can track your order on your History page.',
    },
    partialMatchLast: {
      title: 'Your loan order is now fully matched',
      desc: 'Your loan order of $%{amount} is now fully matched. We found a investor to accept your rate and term on the remaining $%{matchedAmount}. You can track your loan on your History page.',
      title_1: 'Your loan order is now fully matched',
      desc_1:
        'Your loan order of $%{amount} is now fully matched. We found a investor to accept your rate and term on the remaining $%{matchedAmount}. Repay before %{dueDate} and we’ll return your collateral. You can track your loan on your History page.',
    },
    liquidate: {
      title: 'Your collateral is nearing liquidation',
      desc: 'The value of your %{crypto} collateral has fallen to %{collateralPercent}% of the investor’s principal and earned interest. When it falls to %{liquidationPercent}%, your collateral will be sold to repay the investor (you keep the loan and anything left over from the sale). Please top up your collateral to avoid liquidation.',
    },
    membershipPoint: {
      desc: 'You earned %{amount} points for borrowing $%{amount}. Your total is now %{totalAmount} points – you need just %{amountToNextLevel} to reach %{nextLevel}!',
      title: 'Congrats! You earned %{amount} membership points',
    },
    membershipPointMax: {
      desc: 'You earned %{amount} points for borrowing $%{amount}. Your total is now %{totalAmount} points.',
      title: 'Congrats! You earned %{amount} membership points',
    },
  },
  deposit: {
    done: {
      title: 'We received your deposit',
      desc: 'Your deposit of $%{amount} is in your account and ready to use. Your new balance is $%{balance}.',
    },
  },
  transfer: {
    received: {
      title: 'You received a transfer',
      desc: 'You have received a transfer of $%{amount} from %{fromEmail}.',
    },
    sent: {
      title: 'Your transfer was successful',
      desc: 'You sent $%{amount} to %{toEmail}.',
    },
  },
  transfer_crypto: {
    sent: {
      title: 'Your transfer was successful',
      desc: 'You sent %{amount} %{currency} to %{receiver}.',
    },
  },
  withdraw: {
    fiat: {
      title: 'Your withdrawal was successful',
      desc: 'You have successfully withdrawn %{fiatAmount} %{fiatCurrency}.',
    },
  },
  system: {
    inform: {
      title: 'Information',
      desc: '%{content}',
    },
    common: {
      viewingContent: '%{viewingContent}',
      viewingTitle: '%{viewingTitle}',
    },
  },
  nextLevel: {
    '0': 'Member',
    '1': 'Gold',
    '2': 'Platinum',
    '3': 'Diamond',
  },
};
