/** Whether a call for extras got an answer, good or bad: monitoring hears of no others. */
export const hasAnswered = ({ status }: { status?: number }): boolean => status !== undefined;
