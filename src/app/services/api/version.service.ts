import { inject, Service } from '@angular/core';
import { environment } from '../../../environments/environment';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

export interface LatestVersionReply {
  /** "0": the app should report its version, "1": `version` is set, "2": the app is closed for maintenance. */
  readonly status?: string;
  readonly version?: {
    readonly latest?: string;
    /** The lowest version that still works. */
    readonly recommended?: string;
  };
}

interface VersionUpdateRequest {
  readonly appName: string;
  readonly platform: string;
  readonly latestVersion: string;
}

/** Reads and updates the back end's record of the app's published versions. */
@Service()
export class VersionService {
  private readonly http = inject(HttpService);

  readonly getLatestVersion = (platform: string) =>
    this.http.get<LatestVersionReply>(guestApi`public/${environment.hotelEnvironment.hotelName}/${platform}/version`);
  readonly updateLatestVersion = (request: VersionUpdateRequest) => this.http.post<unknown>(guestApi`public/version/update`, request);
}
