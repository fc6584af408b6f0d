/**
 * Shapes the parameters of a Firebase event; values that are not known are left out.
 */
export interface FirebaseEventParamVO {
  first_session?: boolean;
  debug?: boolean;
  math_segmentation?: string;
  tutorial_segmentation?: string;
  install_link?: unknown;
  login_platform?: string;
  first_login?: boolean;
  product_id?: string;
}
