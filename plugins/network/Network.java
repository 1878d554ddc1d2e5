package com.nuvala.network;

import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/** How the requests of the application get over a change of the phone's network. */
public final class Network {
  /** A connection that has died unnoticed is given up after twice as long. Until then every request waits on it. */
  private static final int PING_SECONDS = 15;

  /** After which a service's next address is tried. Some networks have IPv6 that leads nowhere. */
  private static final int CONNECT_SECONDS = 10;

  private Network() {}

  public static void install() {
    OkHttpClientProvider.setOkHttpClientFactory(
        () ->
            OkHttpClientProvider.createClientBuilder()
                .connectTimeout(CONNECT_SECONDS, TimeUnit.SECONDS)
                .pingInterval(PING_SECONDS, TimeUnit.SECONDS)
                .addInterceptor(chain -> chain.proceed(sentOnce(chain.request())))
                .build());
  }

  /** Left to itself, the library sends again what may have arrived, and a leave is asked for twice. */
  private static Request sentOnce(Request request) {
    RequestBody body = request.body();
    return body == null ? request : request.newBuilder().method(request.method(), new Once(body)).build();
  }

  private static final class Once extends RequestBody {
    private final RequestBody body;

    Once(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
