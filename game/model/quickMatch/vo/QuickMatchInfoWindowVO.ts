/**
 * Carries a single number, the goal border for qualification, to an info window.
 */
export interface QuickMatchInfoWindowVO {
  goalQualificationBorder: number;
}
