/** How many regular numbers and bonus balls a class of matches stands for; a class that no prize has gives nothing. */
export function rangeRewards(matched?: number): { normal: number; ball: number } | undefined {
  const normal = (matched ?? 0) % 10;
  const ball = Math.floor((matched ?? 0) / 10);
  return Number.isInteger(matched) && matched && normal <= 6 && ball <= 1 && ball >= 0 ? { normal, ball } : undefined;
}
