import { holding, late, stack } from '../../components/pages/screen';

const Budgets = late(() => import('./budgets/Budgets'), 'Budgets');

/** The budget's own stack, with its tabs below. */
export const BudgetingGroup = stack({
  BUDGETING_BOTTOM_TAB: holding(
    late(() => import('./tabs/PersonalBudgetBottomTab'), 'PersonalBudgetBottomTab'),
    {
      BUDGETING_DASHBOARD: late(() => import('./dashboard/BudgetingDashboard'), 'BudgetingDashboard'),
      BUDGETING_TRANSACTIONS: late(
        () => import('./transactions/PersonalBudgetTransactions'),
        'PersonalBudgetTransactions',
      ),
      BUDGETING_BUDGET_LIST: Budgets,
      BUDGETING_SETTINGS: late(() => import('./tabs/Account'), 'Account'),
    },
  ),
  BUDGETING_GET_STARTED: late(() => import('./banks/BudgetingGetStarted'), 'BudgetingGetStarted'),
  BUDGETING_CATEGORY_LIST: late(() => import('./categories/CategoryPicker'), 'CategoryPicker'),
  BUDGETING_CREATE_CATEGORY: late(() => import('./categories/CreateCategory'), 'CreateCategory'),
  BUDGETING_REPORT_DETAIL: late(() => import('./reports/BudgetingCategoryReport'), 'BudgetingCategoryReport'),
  BUDGETING_BUDGET_LIST: Budgets,
  BUDGETING_CREATE_BUDGET: late(() => import('./budgets/CreateBudget'), 'CreateBudget'),
  BUDGETING_BUDGET_DETAIL: late(() => import('./budgets/BudgetDetail'), 'BudgetDetail'),
  BUDGETING_CATEGORY_DETAIL: late(() => import('./categories/CategoryDetail'), 'CategoryDetail'),
  BUDGETING_CREATE_TRANSACTION: late(() => import('./transactions/CreateTransaction'), 'CreateTransaction'),
  BUDGETING_LINKED_BANKS: late(() => import('./banks/Wallets'), 'Wallets'),
  BUDGETING_TRANSACTION_DETAIL: late(() => import('./transactions/TransactionDetail'), 'TransactionDetail'),
  BUDGETING_HOW_IT_WORK: late(() => import('./banks/HowItWorkBudget'), 'HowItWorkBudget'),
  BUDGETING_BALANCE_REPORT: late(() => import('./reports/BalanceReport'), 'BalanceReport'),
  BUDGETING_BUDGET_REPORT: late(() => import('./reports/BudgetReport'), 'BudgetReport'),
  BUDGETING_EDIT_CATEGORY: late(() => import('./categories/EditMappingTransaction'), 'EditMappingTransaction'),
  BUDGETING_RECURRING_TRANSACTIONS: late(() => import('./recurring/RecurringTransaction'), 'RecurringTransaction'),
  BUDGETING_CREATE_RECURRING_TRANSACTION: late(
    () => import('./recurring/CreateRecurringTransaction'),
    'CreateRecurringTransaction',
  ),
  BUDGETING_RECURRING_TRANSACTION_DETAIL: late(
    () => import('./recurring/RecurringTransactionDetail'),
    'RecurringTransactionDetail',
  ),
  BUDGETING_DEBTS: late(() => import('./debts/Debts'), 'Debts'),
  BUDGETING_FEEDBACK: late(() => import('./feedback/Feedback'), 'Feedback'),
  BUDGETING_CASHFLOW_REPORT: late(() => import('./reports/CashFlowReport'), 'CashFlowReport'),
});
