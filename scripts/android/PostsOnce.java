package com.tovima.network;

import com.facebook.react.modules.network.OkHttpClientProvider;

import java.io.IOException;

import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * Sends what creates something only once. When the line breaks after a request has gone out, the
 * client would send it again by itself, and nobody would know that the back end has made two.
 */
public final class PostsOnce implements Interceptor {
  public static void install() {
    // Without a cache: what somebody has read would lie there in clear after a sign-out.
    OkHttpClientProvider.setOkHttpClientFactory(
        () ->
            OkHttpClientProvider.createClientBuilder()
                .addInterceptor(new PostsOnce())
                .build());
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null || !"POST".equals(request.method())) return chain.proceed(request);
    return chain.proceed(request.newBuilder().post(new OneShot(body)).build());
  }

  private static final class OneShot extends RequestBody {
    private final RequestBody body;

    OneShot(RequestBody body) {
      this.body = body;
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

    @Override
    public boolean isOneShot() {
      return true;
    }
  }
}
