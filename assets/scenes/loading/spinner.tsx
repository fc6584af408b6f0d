import { Image, iconPath } from '#kit';

export const spinner = <Image name="LoadingSpinner" active={false} src={iconPath('Ball')} y={-560} />;
