/** Monitoring hears of the extras' calls that got an answer, good or bad, and of no others. */
export const hasAnswered = ({ status }: { status?: number }): boolean => status !== undefined;
