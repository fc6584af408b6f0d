/*
 * Passes the login invitation window's two clicks, login and close, on as notifications. It
 * decides nothing itself: what follows a click is up to whoever listens for them.
 */
import { LoginInvitationWindowNotifications } from '#game/constants/login/LoginInvitationWindowNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { LoginInvitationWindowViewLogic } from '#game/view/vl/login/LoginInvitationWindowViewLogic';

export class LoginInvitationWindowMediator extends AbstractWindowAnimatedUIMediator<LoginInvitationWindowViewLogic> {
  static readonly NAME = MediatorNames.LOGIN_INVITATION_WINDOW;

  constructor(view: LoginInvitationWindowViewLogic, scenarioName: string) {
    super(LoginInvitationWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    // The animated window base registers first, and the two relays are added on top of its wiring.
    // The scenario name given to the constructor is handled by that base.
    super.onRegister();
    this.relay(LoginInvitationWindowViewLogic.LOGIN_CLICKED, LoginInvitationWindowNotifications.LOGIN_CLICKED);
    this.relay(LoginInvitationWindowViewLogic.CLOSE_CLICKED, LoginInvitationWindowNotifications.CLOSE_CLICKED);
  }
}
