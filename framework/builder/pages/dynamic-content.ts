import {
  formatApiComponentsAsLayoutBuilderObject,
  type LayoutBuilderObject,
} from '@framework/builder/layout/layout-object';
import { loadMembers } from '@framework/builder/layout/load-members';
import { makeRegisterUnknownComponent } from '@framework/builder/scripts/register-components';
import type { AppBuilderService } from '@framework/builder/service/app-builder-service';
import type { BuilderTheme, ScreenValue } from '@framework/builder/service/documents';
import { loadOnce } from '@framework/load-once';
import { BehaviorSubject } from '@framework/streams';

/** One published screen, which stays as it was last loaded while the app runs. */
export class DynamicContent {
  readonly loading$ = new BehaviorSubject(false);
  readonly content$ = new BehaviorSubject<LayoutBuilderObject | undefined>(undefined);
  readonly screendata$ = new BehaviorSubject<ScreenValue[] | undefined>(undefined);

  constructor(
    private readonly appBuilder: AppBuilderService,
    private readonly screenId: number,
    private readonly theme: BuilderTheme | null,
  ) {}

  /** The screen's content arrives with everything that draws it. What is there stays when that fails. */
  reload = async (): Promise<void> => {
    this.loading$.next(true);
    try {
      const [components, values] = await Promise.all([
        this.appBuilder.loadScreen(this.screenId),
        this.appBuilder.loadScreenConfigValues(this.screenId),
      ]);
      const content = formatApiComponentsAsLayoutBuilderObject(components, this.theme);
      await loadMembers(content);
      await makeRegisterUnknownComponent(this.appBuilder)(content);
      this.content$.next(content);
      this.screendata$.next(values);
    } finally {
      this.loading$.next(false);
    }
  };

  initialLoad = loadOnce(this.reload);
}
