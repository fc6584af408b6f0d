/** The type of an answer's notification. An ordinary answer has none. */
export const AnswerType = {
  /** Whoever asked is gone: the answer is booked, and shown nowhere. */
  LATE: 'late',
} as const;
