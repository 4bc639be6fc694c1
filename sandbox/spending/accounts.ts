/*
 * Makes sample spending accounts whose dates and years are relative to a given moment, so they
 * never go stale. Each maker is a function of that moment and the language and builds a fresh
 * account when called. The exported lists group makers by situation: several ordinary kinds,
 * accounts with little or unfamiliar data, and one very long transaction list.
 */
import { subDays } from 'date-fns/subDays';

import type {
  SpendingAccount,
  SpendingAccountSummary,
  SpendingAccountTransaction,
} from '../../src/features/plan/spending/types';
import { apiDate } from '../format.ts';
import type { Language } from '../language.ts';

/** Builds an account as of the given date. */
export type MakeAccount = (now: Date, language: Language) => SpendingAccount;

/**
 * The sign of the amount only picks the type: -150 becomes a DEBIT of 150, while zero and above
 * are CREDITs.
 */
const transaction = (
  now: Date,
  daysAgo: number,
  description: string,
  amount: number,
): SpendingAccountTransaction => ({
  description,
  amount: Math.abs(amount),
  type: amount < 0 ? 'DEBIT' : 'CREDIT',
  date: apiDate(subDays(now, daysAgo)),
});

/** The years are deliberately unsorted, so the client has to find the latest. */
const healthCare: MakeAccount = (now, language) => {
  // Counts back from the current year, so 0 is this year and 1 is last year.
  const year = (
    yearsAgo: number,
    availableBalance: number,
    yearlyMaximum: number,
  ): SpendingAccountSummary => ({
    currentPeriodYear: now.getFullYear() - yearsAgo,
    fundingFrequency: { en: 'Annually', es: 'Anual' }[language],
    yearlyMaximum,
    yearlyContribution: 500,
    rolloverAmount: 0,
    availableBalance,
  });
  // Adds the earlier date of the activity itself: the first debit below is dated 12 days ago, but
  // its activity 15 days ago.
  const submitted = (daysAgo: number) => ({
    activityDate: apiDate(subDays(now, daysAgo)),
  });
  return {
    accountCode: 'HCA',
    summaries: [year(1, 84.1, 500), year(2, 0, 500), year(0, 310.4, 999_999.99)],
    transactions: [
      // What Elena and Marcus owe on their claims with these providers.
      { ...transaction(now, 12, 'DR. TOMAS LINDQVIST', -135.86), ...submitted(15) },
      { ...transaction(now, 19, 'HARBOR STREET IMAGING CENTER', -53.74), ...submitted(26) },
      transaction(now, 90, { en: 'Wellness Reward', es: 'Recompensa de bienestar' }[language], 500),
    ],
  };
};

/**
 * The index into this list is taken modulo 4, so a change in its length needs the same change
 * there.
 */
const cardPayments = [
  'CORNERSTONE PHARMACY',
  'LAKESIDE FAMILY MEDICINE',
  'BRIGHT HARBOR DENTAL',
  'CLEARVIEW OPTICAL',
];

/**
 * Even entries are deposits of 75 and odd ones card payments, with dates running from newest to
 * oldest. Entry 0 is 5 days ago, entry 1 is 2 + 7 = 9 and entry 2 is 5 + 14 = 19. Payments vary
 * without randomness: entry 1 is (1240 + 1735) / 100 = 29.75 at the first merchant, and entry 7
 * wraps at 9000, giving (1240 + 3145) / 100 = 43.85 at the fourth.
 */
const healthSavings =
  (transactionCount: number): MakeAccount =>
  (now, language) => ({
    accountCode: 'HSA',
    summaries: [
      {
        planYear: now.getFullYear(),
        accountNumber: '40218865',
        accountStatus: { en: 'Active', es: 'Activa' }[language],
        availableBalance: 2615.44,
        currentBalance: 2650.44,
        interestRate: 0.0001,
        yearToDateInterest: 0.13,
      },
    ],
    transactions: Array.from({ length: transactionCount }, (_, index) =>
      index % 2 === 0
        ? transaction(
            now,
            5 + index * 7,
            { en: 'Payroll Deduction', es: 'Deducción de nómina' }[language],
            75,
          )
        : transaction(
            now,
            2 + index * 7,
            cardPayments[((index - 1) / 2) % 4],
            -(1240 + ((index * 1735) % 9000)) / 100,
          ),
    ),
  });

/**
 * Last year is used up and comes first. This year's two balances differ by 150, the amount of the
 * one debit.
 */
const flexibleSpending: MakeAccount = (now) => ({
  accountCode: 'FSA',
  summaries: [1, 0].map((yearsAgo) => ({
    planYear: now.getFullYear() - yearsAgo,
    availableBalance: yearsAgo ? 0 : 1200,
    currentBalance: yearsAgo ? 0 : 1350,
  })),
  transactions: [transaction(now, 3, 'CLEARVIEW OPTICAL', -150)],
});

/** The minimal account the server can return. */
const newReimbursement: MakeAccount = () => ({ accountCode: 'HRA', summaries: null, transactions: null });

/** An account type that the app doesn't recognize. */
const unknownKind: MakeAccount = (now) => ({
  accountCode: 'LSA',
  summaries: [{ planYear: now.getFullYear(), availableBalance: 250 }],
  transactions: [],
});

export const accountsOfSeveralKinds = [healthCare, healthSavings(24), flexibleSpending];
export const accountsWithGaps = [newReimbursement, unknownKind];
/**
 * Entry 999 is 2 + 6993 = 6995 days old, so this list reaches back about 19 years; the one with 24
 * entries covers 163 days.
 */
export const savingsAccount = [healthSavings(1000)];
